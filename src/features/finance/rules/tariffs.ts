import { formatMoney } from '@/helpers/format';

export const percentText = (fraction = 0) => (Math.round(fraction * 10_000) / 100).toFixed(2);

export const turnoverText = (turnover = 0) => formatMoney(Math.round(turnover));
