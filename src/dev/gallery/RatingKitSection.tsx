import { View } from 'react-native';
import { AppButton, ButtonTypes } from '@/UIKit/AppButton';
import { AppText } from '@/UIKit/AppText';
import { borderRadius } from '@/UIKit/borderRadius';
import { shadows } from '@/UIKit/shadows';
import { layout } from './layout';

export function RatingKitSection() {
  return (
    <>
      <View style={[layout.onWhite, shadows.primary, { padding: 16, borderRadius: borderRadius.BRx4 }]}>
        {[100, 200, 300, 400, 500, 600, 700].map((weight) => (
          <AppText key={weight} fontWeight={weight}>{`Отзыв покупателя, ${weight}`}</AppText>
        ))}
      </View>
      {Object.values(ButtonTypes).map((type) => (
        <AppButton key={type} buttonType={type}>
          {type}
        </AppButton>
      ))}
      <AppButton disabled>disabled</AppButton>
    </>
  );
}
