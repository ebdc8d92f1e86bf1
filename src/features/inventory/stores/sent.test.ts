import { TransferBoxStatuses } from '@/stores/enums';
import type { RootStore } from '@/stores/RootStore';
import { appAtPoint, deviceFile, withOperator } from '@/testing/app';

const operator = withOperator();

const GOODS = { id: 1, shk: 555, sticker: 777, itemUid: 'u', modelCode: 2, price: 3, rid: 'r', vendorCode: 4, buyerId: 5 };
const LOST = { shk: 555, item_uid: 'u', model_code: 2, price: 3, rid: 'r', vendor_code: 4, buyer_id: 5 };
const SCAN = { search_base64: btoa('*+oA'), manual: false };

test.each<[string, (root: RootStore) => Promise<unknown>, object]>([
  ['/v2/inventory/create', (root) => root.inventoryUiStore.openInventory(), {}],
  ['/v2/inventory/scan', (root) => root.inventoryUiStore.scanInventoryGoods('*+oA', false), SCAN],
  ['/v2/inventory/finish', (root) => root.inventoryUiStore.closeInventory(), {}],
  ['/v2/goods/special-inventory/start', (root) => root.inventoryAuditUiStore.openInventory(), {}],
  ['/v2/special-inventory/scan', (root) => root.inventoryAuditUiStore.scanInventoryGoods('*+oA', false), SCAN],
  ['/v2/goods/special-inventory/finish', (root) => root.inventoryAuditUiStore.closeInventory(), {}],
  ['/act-divergence/6/update', (root) => root.actsDiscrepancyUiStore.trySendFiles(6, []), { id: 6, actual_urls: '[]' }],
  ['/v4/goods/defect', (root) => root.actsDiscrepancyUiStore.postGoodsDefect(), { search_base64: btoa('555') }],
  ['/v3/goods/lost', (root) => root.actsDiscrepancyUiStore.postGoodsLost(), LOST],
])('%s goes out once, under the current point', async (address, act, body) => {
  const root = await appAtPoint(operator);
  root.actsDiscrepancyUiStore.setSelectedGoods(GOODS);
  operator.next(address, { body: {} });
  await Promise.all([act(root), act(root)]);
  expect(operator.requests(address).map((sent) => [sent.body, sent.headers['x-pickpoint-external-id']])).toEqual([[body, '100001']]);
});

test("a box's goods are asked for at the point that the box is addressed to", async () => {
  const { actsDiscrepancyUiStore: store } = await appAtPoint(operator);
  store.setSelectedBox({ boxID: 123, dstPickpointID: 9, ttnid: 70, status: TransferBoxStatuses.WasDelivered });
  operator.next('/act-divergence-goods/list-all', { body: {} });
  await store.loadGoods();
  expect(operator.requests('/act-divergence-goods/list-all').map(({ body }) => body)).toEqual([{ box_code: 123, pickpoint_id: 9 }]);
});

test('an act is made and gets its files, and the goods of a box are marked', async () => {
  const { actsDiscrepancyUiStore: store } = await appAtPoint(operator);
  await store.loadTransportBoxes();
  store.setSelectedBox(store.boxes.find(({ boxID }) => boxID === 40_071_125) ?? null);
  await store.loadGoods();
  store.setSelectedGoods(store.goods[0] ?? null);
  expect(await store.postGoodsLost()).toBe(true);
  await store.loadGoods();
  expect(store.goods).toMatchObject([{ isDivergence: true }]);
  expect(await store.postGoodsDefect()).toBe(true);
  await store.loadGoods();
  expect(store.goods).toEqual([]);

  const id = await store.tryCreateBoxDivergenceAct();
  expect(await store.trySendFiles(id ?? 0, [deviceFile('file:///box.png')])).toBe(true);
  await store.loadTransportBoxes();
  expect(store.boxActs).toMatchObject([{ id, boxIds: [123, 124, 40_071_125], files: [{ type: 'photo' }] }]);
});
