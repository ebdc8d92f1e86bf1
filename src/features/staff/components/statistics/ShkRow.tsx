import { Image, StyleSheet, View } from 'react-native';
import { darkOrangeIcon, darkRedIcon, darkYellowIcon, orangeIcon, purpleIcon, redIcon, yellowIcon } from '@/Components/icons';
import { AppText } from '@/Components/text/AppText';
import { Hint } from '@/Components/text/Hint';
import { GoodsIdForUser } from '@/features/goods/shared/GoodsIdForUser';
import { DATE_FORMAT, dateText } from '@/helpers/dates';
import { formatNumber } from '@/helpers/format';
import type { ShkItem } from '../../stores/ShkItem';
import { GoodsStatus } from '../../stores/statisticsFilters';

const MARKERS_BY_STATUS = new Map([
  [8, orangeIcon],
  [16, darkOrangeIcon],
  [2, darkRedIcon],
  [802, yellowIcon],
  [911, darkYellowIcon],
  [28, purpleIcon],
]);

/** The held sum is in the currency of the statistics, not in the row's own. */
export function ShkRow({ item, currencySign }: { item: ShkItem; currencySign: string }) {
  return (
    <View style={styles.row}>
      <Image source={MARKERS_BY_STATUS.get(item.statusId) ?? redIcon} style={styles.marker} />
      <View style={styles.code}>
        <GoodsIdForUser>{item.shkId}</GoodsIdForUser>
        <Hint hint={dateText(item.statusDt, DATE_FORMAT)} />
      </View>
      <View style={styles.sums}>
        <AppText bold>{`${formatNumber(item.priceLocal, false)} ${item.currencySymbol}`}</AppText>
        {item.writeOffType === GoodsStatus.defected && (
          <Hint hint={`Удержано: ${formatNumber(item.retentionPriceLocal, false)}${currencySign}`} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  marker: { width: 16, height: 16 },
  code: { flex: 1 },
  sums: { alignItems: 'flex-end' },
});
