import { StyleSheet, View } from 'react-native';
import { useIsShortScreen } from '@/Components/screen/useIsShortScreen';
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
  const side = useIsShortScreen() ? 80 : 140;
  return (
    <View style={[globalsStyles.centered, styles.page]}>
      <GoodsPhotos disableTouch vendorCode={nm} picsCnt={1} imgWrapperStyle={{ width: side, height: side }} />
      <AppText selectable={false} style={styles.name}>
        {name}
      </AppText>
      <PlusMinusInput width={140} height={40} value={value} setValue={setValue} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 12 },
  name: { paddingHorizontal: 16, fontSize: rem(1.6), color: colors.black, textAlign: 'center' },
});
