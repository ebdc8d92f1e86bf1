import { signedInApp, withOperator } from '@/testing/app';
import { NoAnswerError } from '../http';
import { requests } from '.';

const operator = withOperator();
beforeEach(() => signedInApp(operator));

const accept = () => requests.acceptGoodsNewV4({ shard: 7, goodsSearchCode: '*isC', manual: false });

test.each([
  ['/packages/v1/order', () => requests.orderPackages({ buyerSid: '1', orderUid: 'u' })],
  ['/pickpoint-check-in', () => requests.confirmCourierAtPickPoint({ courier_id: 7 })],
  ['/pickpoint-confirm', () => requests.issueCourierGoods({ courier_id: 7 })],
  ['/set-goods-courier', () => requests.issueCourierGoodsUuids({ item_uids: [] })],
  ['/transportbox/accept', () => requests.acceptTransferBoxOnline({ boxId: 'TRBX1' })],
  ['/acceptance/s7/', accept],
])('%s fails when no answer came, and not with an empty one', async (address, call) => {
  operator.next(address, { drop: true });
  await expect(call()).rejects.toThrow(NoAnswerError);
  operator.next(address, { status: 204 });
  await call();
});

test.each([
  [accept, '{"goods_search_code":"*isC","manual":false,"search_base64":"KmlzQw=="}'],
  [() => requests.checkBuyerCodeV1({ buyerId: 12, buyerCode: 5 }), '{"buyer_code":5,"buyer_id":12}'],
  [() => requests.checkBuyerCodeV2({ buyerId: '12', buyerCode: 5 }), '{"buyer_code":5,"buyer_sid":"12"}'],
  [
    () => requests.tryOn({ itemUids: ['a'], buyerCode: null, unixDeliveryTimestamp: 1999 }),
    '{"buyer_code":null,"item_uids":["a"],"unix_delivery_timestamp":1}',
  ],
  [
    () => requests.orderPackages({ buyerSid: '1', xSmallPackageCount: 2, orderUid: 'u' }),
    '{"buyer_sid":"1","x_small_package_count":2,"order_uid":"u"}',
  ],
])('body %# goes out in the words of the server', async (call, body) => {
  operator.next('/v', { body: {} });
  operator.next('/acceptance/', { body: {} });
  await call();
  expect(JSON.stringify(operator.requests().at(-1)?.body)).toBe(body);
});

test('an accepted item is read at the top of the answer and under `data` alike', async () => {
  const record = { id: 1, barcode: '', item_uid: 'u' };
  for (const body of [record, { id: 9, data: record }]) {
    operator.next('/acceptance/', { body });
    expect(await accept()).toEqual({ id: 1, barcode: '', itemUid: 'u' });
  }
});

test('goods on the way keep the keys that the factory reads, and are an empty list without an answer', async () => {
  operator.next('/goods_on_way/', { body: { data: [{ item_uid: 'u' }], max_last_id: 4 } });
  expect(await requests.getGoodsListForAccept({ externalPickpointId: 1 })).toEqual({ data: [{ item_uid: 'u' }], maxLastId: 4 });
  operator.next('/goods_on_way/', { drop: true });
  expect(await requests.getGoodsListForAccept({ externalPickpointId: 1 })).toEqual({ data: [] });
});
