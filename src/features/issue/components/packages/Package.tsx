import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { globalsStyles, rem } from '@/Components/theme';
import { GoodsPhotos } from '@/features/goods/shared/GoodsPhotos';
import { colors } from '@/helpers/colors';
import { PlusMinusInput } from './PlusMinusInput';

interface PackageProps {
  name: string;
  nm: number;
  value: number;
  setValue: (count: number) => void;
}

export function Package({ name, nm, value, setValue }: PackageProps) {
  return (
    <View style={[globalsStyles.centered, styles.page]}>
      <GoodsPhotos disableTouch vendorCode={nm} picsCnt={1} imgWrapperStyle={styles.photo} />
      <AppText selectable={false} style={styles.name}>
        {name}
      </AppText>
      <PlusMinusInput width={140} height={40} value={value} setValue={setValue} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 12 },
  photo: { width: 140, height: 140 },
  name: { paddingHorizontal: 16, fontSize: rem(1.6), color: colors.black, textAlign: 'center' },
});
