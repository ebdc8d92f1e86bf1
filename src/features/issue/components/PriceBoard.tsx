import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { sumPrices } from '@/helpers/format';

export interface PriceBoardProps {
  paid: readonly number[];
  notPaid: readonly number[];
  currency: string;
  packagesCount: { count: number; sum: number };
}

const totalOf = (prices: readonly number[]) => ({ count: prices.length, sum: sumPrices(prices) });

export function PriceBoard({ paid, notPaid, currency, packagesCount }: PriceBoardProps) {
  const rows = [
    { label: 'Всего товаров:', color: colors.black, ...totalOf([...paid, ...notPaid]) },
    { label: 'Оплачено:', color: colors.green, ...totalOf(paid) },
    { label: 'Не оплачено:', color: colors.critical, ...totalOf(notPaid) },
    { label: 'Пакетов:', color: colors.black, ...packagesCount },
  ];
  return (
    <View style={styles.board}>
      {rows
        .filter(({ count }) => count > 0)
        .map(({ label, color, count, sum }) => (
          <View key={label} style={styles.row}>
            <AppText style={[styles.text, styles.label]}>{label}</AppText>
            <AppText bold style={[styles.text, { color }]}>
              {count}
            </AppText>
            <AppText bold style={[styles.text, styles.amount, { color }]}>{`${sum} ${currency}`}</AppText>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  board: { paddingHorizontal: 16, paddingVertical: 10, gap: 4, backgroundColor: colors.primaryMute },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { fontSize: rem(1.5), color: colors.black },
  label: { flex: 1 },
  amount: { flex: 1, textAlign: 'right' },
});
