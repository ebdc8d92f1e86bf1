import { colors } from '@/helpers/colors';
import { formatNumber, formatNumCurrency } from '@/helpers/format';

export const getFormattedAmount = (amount: number | undefined, currency: number | undefined) =>
  `${amount && amount > 0 ? '+' : ''}${formatNumber(amount ?? 0)} ${formatNumCurrency(currency)}`;

export const getColorBySum = (amount: number) => (amount < 0 ? colors.critical : colors.success);

/** The largest loss first. */
export const sortByBalance = <Row extends { balance: number }>(rows: Row[] | undefined) =>
  [...(rows ?? [])].sort((a, b) => (a.balance ?? 0) - (b.balance ?? 0));
