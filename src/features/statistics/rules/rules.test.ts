import { colors } from '@/helpers/colors';
import { STATISTICS_PERIOD } from '@/stores/enums';
import { getColorBySum, getFormattedAmount } from './amounts';
import { getRequestDate } from './chartRange';
import { buildDayCards } from './dayCards';
import { barPercent, newestFirst, prepareItems } from './deliveredRows';
import { groupIntoDeliveries } from './hourWindows';

test.each([
  [1234.5, 643, '+1 234,50 ₽', colors.success],
  [-80, 398, '-80,00 ₸', colors.critical],
  [0, 0, '0,00 ₽', colors.success],
])('the amount %d in currency %d reads %s', (amount, currency, text, color) => {
  expect([getFormattedAmount(amount, currency), getColorBySum(amount)]).toEqual([text, color]);
});

test.each([
  ['2026-04-01', STATISTICS_PERIOD.DIAGRAM_WEEK, '03.03.2026', '31.03.2026'],
  ['2028-04-01', STATISTICS_PERIOD.DIAGRAM_WEEK, '02.03.2028', '31.03.2028'],
  ['2028-03-01', STATISTICS_PERIOD.DIAGRAM_YEAR, '01.03.2027', '29.02.2028'],
  ['2026-05-05', STATISTICS_PERIOD.DIAGRAM_MONTH, '04.05.2025', '04.05.2026'],
  ['2026-01-08', STATISTICS_PERIOD.DIAGRAM_DAY, '31.12.2025', '07.01.2026'],
])('on %s the chart of %s runs from %s to %s', (today, period, dateFrom, dateTo) => {
  expect(getRequestDate(period, new Date(`${today}T12:00`))).toEqual({ dateFrom, dateTo });
});

test('deliveries fold into cards for today and tomorrow, in the order in which their day is first named', () => {
  const at = (day: number, hour: number) => ({ seconds: new Date(2026, 4, day, hour).getTime() / 1000 });
  const [tomorrow, today, ...others] = buildDayCards(
    [
      { delivery_id: 1, predicted_unload_dt: at(3, 23), round_goods_count: 1 },
      { delivery_id: 2, predicted_unload_dt: at(5, 0), round_goods_count: 7, unload_date: null },
      { delivery_id: 3, predicted_unload_dt: at(4, 23), round_goods_count: 30, tares: [{}] },
      { delivery_id: 4, predicted_unload_dt: at(4, 9), round_goods_count: 50, tares: [{}, {}], unload_date: at(4, 10) },
      { delivery_id: 5, predicted_unload_dt: at(6, 0), round_goods_count: 1 },
    ],
    new Date(2026, 4, 4, 12),
  );
  expect(others).toEqual([]);
  expect(tomorrow).toMatchObject({ key: 'tomorrow', labelDate: 'Завтра, Вт 05.05.2026', amountOfDeliveries: 1, amountOfBoxes: 0 });
  expect(tomorrow).not.toHaveProperty('deliveredAmountOfBoxes');
  expect(today).toMatchObject({
    labelDate: 'Сегодня, Пн 04.05.2026',
    date: at(4, 9).seconds,
    amountOfDeliveries: 2,
    amountOfBoxes: 3,
    amountOfBarCodes: 80,
    deliveredAmountOfDeliveries: 1,
    deliveredAmountOfBoxes: 2,
    deliveredAmountOfBarCodes: 50,
    list: [{ deliveryId: 3 }, { deliveryId: 4 }],
  });
});

test('delivered rows show the clock time as written, and days are ordered by date', () => {
  const rows = ['2025-12-31T23:00:00Z', '2026-01-02T00:00:00'].map((date) => ({ date, count: 1, shk_sum: 2 }));
  expect(prepareItems(rows, true).map(({ date }) => date)).toEqual(['23:00 - 00:00', '00:00 - 01:00']);
  expect(newestFirst(prepareItems(rows)).map(({ date }) => date)).toEqual(['02.01.2026', '31.12.2025']);
  expect([barPercent(20, 80), barPercent(1, 3), barPercent(0, 0)]).toEqual([25, 33.33, 0]);
});

const code = (time: string, payed = 0) => ({
  shk: 1,
  period: '2026-05-04',
  deliveryDt: `04.05.2026 ${time}`,
  price: 100,
  payed,
  currency: '₽',
});

test.each([
  [
    ['11:05', '10:00', '11:00', '10:40'],
    ['10:00 10:40 11:00', '11:05'],
  ],
  [
    ['13:30', '01:30'],
    ['01:30', '13:30'],
  ],
  [
    ['?', '09:00', '?'],
    ['09:00', '? ?'],
  ],
])('codes of %j make the deliveries %j', (times, windows) => {
  const deliveries = groupIntoDeliveries(times.map((time) => code(time)));
  expect(deliveries.map(({ goods }) => goods.map(({ deliveryDt }) => deliveryDt.slice(11)).join(' '))).toEqual(windows);
});

test('a code that earned nothing counts as in time', () => {
  expect(groupIntoDeliveries([code('10:00', 5), code('10:01', 0), code('10:02', -12.5)])).toMatchObject([
    {
      id: 'Поставка №1',
      payed: -7.5,
      goodsAcceptedOnTime: 2,
      goodsAcceptedLate: 1,
      formattedPrice: '300,00 ₽',
      formattedGoodsAcceptedOnTimePayed: '+ 5,00 ₽',
      formattedGoodsAcceptedLatePayed: '- 12,50 ₽',
    },
  ]);
});
