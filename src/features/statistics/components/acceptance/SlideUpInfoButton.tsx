import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { FitText } from '@/Components/text/FitText';
import { colors } from '@/helpers/colors';
import { getColorBySum, getFormattedAmount } from '../../rules/amounts';
import type { DayStatistic } from '../../stores/AcceptanceStatisticsV2UiStore';
import { rowStyles } from '../rowStyles';

function Column({ title, value, color = colors.black, last }: { title: string; value: string; color?: string; last?: boolean }) {
  return (
    <View style={last && styles.last}>
      <AppText selectable={false} style={rowStyles.small}>
        {title}
      </AppText>
      <FitText bold selectable={false} numberOfLines={1} style={[rowStyles.text, { color }]}>
        {value}
      </FitText>
    </View>
  );
}

/** Opens at the first touch, so that pulling the bar up works too. A quick tap and a screen reader report only the press. */
export function SlideUpInfoButton({ statistic, onOpen }: { statistic: DayStatistic; onOpen: () => void }) {
  const { totalSum, currency } = statistic;
  return (
    <Pressable accessibilityRole="button" onPressIn={onOpen} onPress={onOpen} style={styles.bar}>
      <View style={styles.grip} />
      <View style={styles.columns}>
        <Column title="Принято" value={String(statistic.totalBoxCount)} />
        <Column title="Вовремя" value={String(statistic.totalCountGoodsIncome)} color={colors.success} />
        <Column title="Поздно" value={String(statistic.totalCountGoodsLoss)} color={colors.critical} />
        <Column last title="Суммарно" value={getFormattedAmount(totalSum, currency)} color={getColorBySum(totalSum)} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 10, padding: 16, paddingTop: 8, borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: colors.grayBackground },
  grip: { alignSelf: 'center', width: 40, height: 4, borderRadius: 2, backgroundColor: colors.grayLight },
  columns: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  last: { flexShrink: 1, alignItems: 'flex-end' },
});
