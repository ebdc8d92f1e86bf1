import { Image, StyleSheet, View } from 'react-native';
import { IconAcceptanceCheck, IconAcceptanceTimeWarn } from '@/Components/icons';
import { Dots } from '@/Components/tabs/Dots';
import { AppText } from '@/Components/text/AppText';
import { Hint } from '@/Components/text/Hint';
import { rem } from '@/Components/theme';
import { GoodsIdForUser } from '@/features/goods/shared/GoodsIdForUser';
import { colors } from '@/helpers/colors';
import { dateText, TIME_FORMAT } from '@/helpers/dates';

interface BoxRowProps {
  boxID: string | number;
  goodsCount?: number;
  isAccepted: boolean;
  /** When the box was accepted, or until when it must be. */
  time?: string;
}

export function BoxRow({ boxID, goodsCount, isAccepted, time }: BoxRowProps) {
  return (
    <View style={styles.row}>
      <Image source={isAccepted ? IconAcceptanceCheck : IconAcceptanceTimeWarn} style={styles.icon} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <GoodsIdForUser fontSize={rem(1.6)}>{boxID}</GoodsIdForUser>
          <Dots style={styles.dots} curtainStyle={styles.curtain} />
          <AppText style={styles.count}>{`${goodsCount ?? 0} ШК`}</AppText>
        </View>
        {!!time && <Hint hint={`${isAccepted ? 'Сегодня' : 'Принять до'} ${dateText(time, TIME_FORMAT)}`} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  icon: { width: 24, height: 24 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'flex-end' },
  dots: { marginBottom: 4 },
  curtain: { backgroundColor: colors.white },
  count: { fontSize: rem(1.6), color: colors.black },
});
