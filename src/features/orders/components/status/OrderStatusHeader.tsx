import { Image, StyleSheet, View } from 'react-native';
import {
  IconOrderStatusBack,
  IconOrderStatusExclaim,
  IconOrderStatusFailure,
  IconOrderStatusSuccess,
  IconOrderStatusWait,
} from '@/Components/icons';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';

const PICTURES = {
  success: IconOrderStatusSuccess,
  wait: IconOrderStatusWait,
  back: IconOrderStatusBack,
  failure: IconOrderStatusFailure,
  exclaim: IconOrderStatusExclaim,
};

export interface OrderStatusHeaderProps {
  title: string;
  subTitle: string;
  type: keyof typeof PICTURES;
  /** The step at which the order stands. */
  isActive?: boolean;
}

export function OrderStatusHeader({ title, subTitle, type, isActive }: OrderStatusHeaderProps) {
  return (
    <View style={[styles.row, isActive && styles.active]}>
      <Image source={PICTURES[type]} resizeMode="contain" style={styles.picture} />
      <View style={styles.lines}>
        <AppText primary={isActive} style={styles.title}>
          {title}
        </AppText>
        <AppText bold primary={isActive} style={styles.subTitle}>
          {subTitle}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 12 },
  active: { backgroundColor: colors.grayBackground },
  picture: { width: 32, height: 32 },
  lines: { flex: 1 },
  title: { fontSize: rem(1.3), color: colors.gray },
  subTitle: { fontSize: rem(1.6), color: colors.gray },
});
