import { render, screen } from '@testing-library/react-native';
import { colors } from '@/helpers/colors';
import { StatisticByGoodsItem } from './StatisticByGoodsItem';

test.each([
  [5, '+ 5,00 ₽', colors.success],
  [0, '+ 0,00 ₽', colors.gray],
  [-12.5, '- 12,50 ₽', colors.critical],
])('a code that earned %d reads %s', (payed, text, color) => {
  render(
    <StatisticByGoodsItem code={{ shk: 7, period: '2026-05-04', deliveryDt: '04.05.2026 10:00', price: 100, payed, currency: '₽' }} />,
  );
  expect(screen.getByText(text)).toHaveStyle({ color });
});
