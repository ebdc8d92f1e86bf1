import { Image, Pressable, StyleSheet, View } from 'react-native';
import { IconRatingStar } from '@/Components/icons';
import { colors } from '@/helpers/colors';
import { MAX_RATING } from '../../stores/GradeUsersScreenUiStore';

const STARS = Array.from({ length: MAX_RATING }, (_, index) => index + 1);

export function Stars({ rating, onChoose }: { rating: number; onChoose: (rating: number) => void }) {
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {STARS.map((star) => (
        <Pressable
          key={star}
          accessibilityRole="radio"
          accessibilityLabel={`Оценка ${star}`}
          aria-checked={star === rating}
          onPress={() => onChoose(star)}
          style={styles.touch}
        >
          <Image source={IconRatingStar} tintColor={star <= rating ? colors.yellow : colors.grayLight} style={styles.star} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginTop: 12 },
  touch: { padding: 5 },
  star: { width: 46, height: 46 },
});
