import dayjs from 'dayjs';
import { runInAction } from 'mobx';
import { requests } from '@/api/requests';
import { EDeliveryType, FILTER_STATUS } from '@/stores/enums';
import type { RootStore } from '@/stores/RootStore';
import { appAtPoint, flashes, until, withOperator } from '@/testing/app';
import type { AcceptedBox } from './AcceptanceStatisticsV2UiStore';
import { FutureDeliveries } from './FutureDeliveries';
import { GoodsStatistic } from './GoodsStatistic';

const operator = withOperator();
const daysAgo = (days: number, format = 'YYYY-MM-DD') => dayjs().subtract(days, 'day').format(format);

test('the day chosen last wins, and a failed day is empty', async () => {
  const { acceptanceStatisticsV2UiStore: store } = await appAtPoint(operator);
  operator.next(`day=${daysAgo(0)}`, { delayMs: 200 });
  const first = store.loadStatistic(daysAgo(0));
  expect(store.isLoadingStatistic).toBe(true);
  await Promise.all([first, store.loadStatistic(daysAgo(1))]);
  expect([store.statistic.deliveryList.length, store.isLoadingStatistic]).toEqual([2, false]);

  operator.next('/v2/stat', { status: 500 });
  await expect(store.loadStatistic(daysAgo(0))).rejects.toBeDefined();
  expect([store.statistic.deliveryList, store.isLoadingStatistic]).toEqual([[], false]);
});

test('boxes and codes start with the largest loss, and do not follow to another point', async () => {
  const { acceptanceStatisticsV2UiStore: store, pickPointsUiStore } = await appAtPoint(operator);
  await store.loadListBoxes({ type: EDeliveryType.acceptStatDay, pickpoint_id: 100001, day: store.dateFrom });
  expect(store.listBoxes.list.map(({ balance }) => balance)).toEqual([-27.5, 0, 15, 17.5]);
  for (const box of store.listBoxes.list.slice(0, 1)) await store.loadBarCodesByBoxId(box);
  expect(store.listBarCodes.list.map(({ balance }) => balance)).toEqual([-20, -12.5, 0, 5]);
  expect(store.boxFromList?.balance).toBe(-27.5);

  await pickPointsUiStore.trySelectPickPoint(2);
  expect([store.listBoxes.list, store.listBarCodes.list]).toEqual([[], []]);
});

test('after a failed load neither the boxes nor the codes shown before stand in for the chosen ones', async () => {
  const { acceptanceStatisticsV2UiStore: store } = await appAtPoint(operator);
  const delivery = { type: EDeliveryType.acceptStatDay, pickpoint_id: 100001, day: store.dateFrom };
  await store.loadListBoxes(delivery);
  const [first, second] = store.listBoxes.list as [AcceptedBox, AcceptedBox];
  await store.loadBarCodesByBoxId(first);

  operator.next('stat-by-goods', { status: 500 });
  await expect(store.loadBarCodesByBoxId(second)).rejects.toBeDefined();
  expect([store.codesFailed, store.boxFromList, store.listBarCodes.penalty]).toEqual([true, undefined, 0]);
  await store.reloadBarCodes();
  expect([store.codesFailed, store.boxFromList]).toEqual([false, second]);

  operator.next('stat-by-box', { status: 500 });
  await expect(store.loadListBoxes({ ...delivery, type: EDeliveryType.acceptStatNight })).rejects.toBeDefined();
  expect([store.boxesFailed, store.listBoxes.list, store.listBoxes.acceptanceType]).toEqual([true, [], '']);
});

test('failed loads of the upcoming deliveries keep what was shown', async () => {
  const { upcomingDeliveriesUiStore: store, timeForAcceptanceOfDeliveryUiStore: time } = await appAtPoint(operator);
  operator.next('/pickpoint/group/100001', { body: { accept_duration: 90 } });
  await Promise.all([store.fetchTodayUpcomingDeliveries(), time.fetchTimeForAcceptanceOfDelivery()]);

  operator.next('today_upcoming_deliveries', { body: {} });
  operator.next('/pickpoint/group/', { status: 400, body: { error: { message: 'Нет группы' } } });
  await expect(store.fetchTodayUpcomingDeliveries()).rejects.toBeDefined();
  await time.fetchTimeForAcceptanceOfDelivery();
  expect([store.list.length, store.isLoading, time.acceptDurationMinutes]).toEqual([2, false, 1.5]);
  expect(flashes.at(-1)).toMatchObject({ message: 'Ошибка получения времени на приемку.', description: 'Нет группы' });
});

test('hours stand only under their own day and point', async () => {
  const { boxDeliveryChartScreenUiStore: store, pickPointsUiStore } = await appAtPoint(operator);
  const today = { index: 0, date: daysAgo(0, 'DD.MM.YYYY') };
  const yesterday = { index: 0, date: daysAgo(1, 'DD.MM.YYYY') };
  await store.fetchBoxDeliveryStatisticsByDay(today);
  operator.next('delivered-list', { status: 500 });
  await store.fetchBoxDeliveryStatisticsByDay(yesterday);
  expect([store.hoursOf(today).length, store.hoursOf(yesterday), store.isLoadingSubRowStatistics]).toEqual([3, [], false]);

  await pickPointsUiStore.trySelectPickPoint(2);
  expect(store.hoursOf(today)).toEqual([]);
});

test('the chart keeps its points and first sign at one point, and neither in another country', async () => {
  const root = await appAtPoint(operator);
  const chart = new GoodsStatistic(root);
  const data = [{ date: '2026-05-04', value: 7 }];
  operator.next('type=TYPE_PRICE&', { body: { data, currency: '₽' } });
  operator.next('diagram', { body: { data, currency: '$' } });
  operator.next('diagram', { body: {} });
  for (let load = 0; load < 3; load++) await chart.load();
  expect(chart).toMatchObject({ labels: ['04.05'], values: [7], currency: '₽', loading: false });
  expect(flashes.map(({ message }) => message)).toEqual(['Ошибка загрузки данных']);

  await root.pickPointsUiStore.trySelectPickPoint(2);
  runInAction(() => Object.assign(root.appStore.user.currentOffice, { country: 'KZ' }));
  operator.next('type=TYPE_PRICE_CURRENCY&', { body: { data, currency: '₸' } });
  const loading = chart.load();
  expect(chart.values).toEqual([]);
  await loading;
  expect(chart.currency).toBe('₸');
});

test('the chart gives way to a retry only before its first answer, and a choice that failed is taken back', async () => {
  const chart = new GoodsStatistic(await appAtPoint(operator));
  operator.next('goods/diagram', { status: 500 });
  await chart.load();
  expect(chart.loadFailed).toBe(true);
  operator.next('goods/diagram', { body: { data: [] } });
  await chart.load();

  const stop = chart.followChoices();
  operator.next('goods/diagram', { status: 500 });
  chart.setMeasure({ status: FILTER_STATUS.GOODS_RETURNED, inMoney: false });
  await until(() => !chart.loading);
  stop();
  expect([chart.loadFailed, chart.status, chart.inMoney, chart.loading]).toEqual([false, FILTER_STATUS.GOODS_RECIEVED, true, false]);
  expect(operator.requests('goods/diagram')).toHaveLength(3);
});

test('future deliveries outlast an answer without data', async () => {
  const deliveries = new FutureDeliveries(await appAtPoint(operator));
  await deliveries.load();
  operator.next('goods/onway', { body: {} });
  await deliveries.load();
  expect(deliveries.rows.map(({ count }) => count)).toEqual([150, 90, 35]);
});

test('the older statistics choose the first point and sum its codes', async () => {
  const { acceptanceStatisticsV1UiStore: store } = await appAtPoint(operator);
  const day = (pickpoint_id: number, period: string, pay: number) => ({ pickpoint_id, address: `ПВЗ ${pickpoint_id}`, period, pay });
  const code = (time: string, payed: number) => ({
    delivery_dt: `04.05.2026 ${time}`,
    period: '2026-05-04',
    price: 1,
    payed,
    currency: '₽',
  });
  operator.next('by-pickpoint', { body: { data: [day(7, '2026-05-03', 1), day(8, '2026-05-03', 10), day(7, '2026-05-04', 2)] } });
  operator.next('pickpoint_ids=7', { body: { data: [code('10:00', 50), code('15:00', -300)] } });
  await store.loadStatisticByPickPoints();
  await store.loadStatisticByGoods();
  expect(store.groupStatisticPickPointByDay.map(({ title }) => title)).toEqual(['04-05-2026', '03-05-2026']);
  expect([store.payedSelectedPickPoint, store.getBalance]).toEqual([3, { text: '- 250,00 ₽', color: 'red' }]);

  store.setSelectedAcceptedOnTime(false);
  expect(store.sortedStatisticByGoods.map(({ id }) => id)).toEqual(['Поставка №2']);
  store.setSelectedAcceptedLate(false);
  expect(store.sortedStatisticByGoods).toEqual([]);
});

test.each<[string, (root: RootStore) => Promise<unknown>]>([
  ['/acceptance/api/v2/stat?day=2026-05-04&pickpoint_id=100001', (root) => root.acceptanceStatisticsV2UiStore.loadStatistic('2026-05-04')],
  [
    '/acceptance/api/v2/stat-by-box?type=ACCEPT_STAT_NIGHT&pickpoint_id=512&day=2026-05-04',
    (root) =>
      root.acceptanceStatisticsV2UiStore.loadListBoxes({ type: EDeliveryType.acceptStatNight, pickpoint_id: 512, day: '04.05.2026' }),
  ],
  [
    '/acceptance/api/v2/stat-by-goods?boxId=17&acceptanceId=4&pickpointId=100001',
    (root) => root.acceptanceStatisticsV2UiStore.loadBarCodesByBoxId({ boxId: 17, acceptanceId: 4 }),
  ],
  [
    '/transportbox/delivered-list?date_from=2026-05-04&date_to=2026-05-01&group=BY_DAY',
    (root) => root.boxDeliveryChartScreenUiStore.fetchBoxDeliveryStatistics({ date_from: '2026-05-04', date_to: '2026-05-01' }),
  ],
  [
    '/transportbox/delivered-list?date_from=2026-05-04&date_to=2026-05-04&group=BY_HOUR',
    (root) => root.boxDeliveryChartScreenUiStore.fetchBoxDeliveryStatisticsByDay({ index: 0, date: '04.05.2026' }),
  ],
  ['/api/v1/shk-box-count', () => requests.fetchShkBoxCount()],
])('asks for %s', async (address, load) => {
  const root = await appAtPoint(operator);
  operator.next(address, { body: {} });
  await load(root);
  expect(operator.requests(address)).toHaveLength(1);
});
