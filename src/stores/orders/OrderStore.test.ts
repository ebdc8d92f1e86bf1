import { REQUEST_STATUS } from '@/stores/enums';
import { phones, signedInApp, withOperator } from '@/testing/app';
import type { OrderStore } from './OrderStore';

const operator = withOperator();
let store: OrderStore;

beforeEach(async () => {
  store = (await signedInApp(operator, phones.owner)).orderStore;
  await store.loadList();
});

const DRAFT = 501;

function onServer(id: number | undefined) {
  const order = operator.state.orders.get(id ?? 0);
  if (!order) throw new Error(`The server holds no order ${id}`);
  return order.record;
}

test('the list holds the deleted orders too, and no later load takes an order away', async () => {
  expect(operator.requests('/order/list')[0]?.url).toContain('?filter.is_deleted=true&page_size=3000');
  expect(store.list.map(({ status }) => status).sort()).toEqual(Object.values(REQUEST_STATUS).sort());
  expect(store.list.filter(({ isDeleted }) => isDeleted)).toHaveLength(1);

  operator.state.orders.delete(502);
  onServer(DRAFT).house = '9';
  expect(await store.loadList()).toHaveLength(12);

  onServer(DRAFT).house = '11';
  onServer(503).actual_urls = 'not a list';
  expect(await store.loadList()).toBeUndefined();
  expect(store).toMatchObject({ size: 13, loading: false });
  expect(store.getEntity(DRAFT)?.fullAddress).toBe('Тверь, ул. Советская, 9');
});
