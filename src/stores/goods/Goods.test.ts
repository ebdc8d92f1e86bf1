import { autorun, runInAction } from 'mobx';
import { DefectMarkStatus, PaymentType, PaymentTypeValue } from '@/stores/enums';
import { Buyer } from './Buyer';
import { Goods, type GoodsInput } from './Goods';
import { groupByBuyer } from './groupByBuyer';

afterEach(() => jest.useRealTimers());

test.each<[GoodsInput, Partial<Goods>]>([
  [{}, { isDefectMark: true, badMarkData: false, isUtilizable: false, goodsArePaid: false, willDelivery: true, info: undefined }],
  [{ mark: DefectMarkStatus.noMark }, { isDefectMark: false }],
  [{ mark: DefectMarkStatus.noPhoto }, { isDefectMark: true, badMarkData: true }],
  [{ saleConditions: 4 }, { isUtilizable: true, requestPaymentBeforeDelivery: false }],
  [{ saleConditions: 8 }, { isUtilizable: false, requestPaymentBeforeDelivery: true }],
  [{ paymentTypeValue: PaymentTypeValue.SRX }, { isUtilizable: true }],
  [{ paymentTypeValue: PaymentTypeValue.SRX, saleConditions: 4, info: { parentId: 204 } }, { isUtilizable: false }],
  [{ paymentType: PaymentType.crd, isPaid: false }, { goodsArePaid: true }],
  [{ needTrustSign: true }, { needScanTrustSign: false }],
  [{ needTrustSign: true, excise: '' }, { needScanTrustSign: true }],
  [{ scannedCode: '#zi;1; 23 4 ' }, { goodsIdForUser: '234' }],
  [{ scannedCode: 'a; b' }, { goodsIdForUser: 'a; b' }],
  [{ price: 12.5 }, { viewPrice: '12,50' }],
  [{ price: 120 }, { viewPrice: '120' }],
  [{ itemUid: 'u', pickPointId: 3 }, { storeId: 'u-3' }],
  [{ shkCode: 55, pickPointId: 3 }, { storeId: 'zade_internal_item_uid_55_3_2025-03-09' }],
  [{ itemUid: 'zade_internal_item_uid_1', pickPointId: 3 }, { storeId: 'zade_internal_item_uid_1' }],
  [
    { itemUid: 'u', storeId: 'own', willDelivery: false },
    { storeId: 'own', willDelivery: false },
  ],
])('%j reads as %j', (record, expected) => {
  jest.useFakeTimers({ now: new Date(2025, 2, 9, 23, 59) });
  expect(Goods.create(record)).toMatchObject(expected);
});

test('an item without a uid keeps its key after midnight', () => {
  jest.useFakeTimers({ now: new Date(2025, 2, 9, 23, 59) });
  const { storeId } = Goods.create({ shkCode: 56, pickPointId: 3 });
  jest.setSystemTime(new Date(2025, 2, 10, 0, 1));
  expect(Goods.create({ shkCode: 56, pickPointId: 3 }).storeId).toBe(storeId);
});

test('observers see each change of their own item, and changes made together as one', () => {
  const [item, other] = [Goods.create({ mark: DefectMarkStatus.noMark }), Goods.create({})];
  const seen: unknown[] = [];
  const stop = autorun(() => seen.push([item.cell, item.isDefectMark]));
  other.cell = 9;
  item.cell = 0;
  item.cell = 4;
  runInAction(() => {
    item.cell = 5;
    item.markAsDefect();
  });
  stop();
  expect(seen).toEqual([
    [0, false],
    [4, false],
    [5, true],
  ]);
});

test('a buyer is known by the sid first, compared as text, and an empty one equals nobody', () => {
  expect(Buyer.create({ userId: 5, userSid: 'a' }).id).toBe('a');
  expect(Buyer.create({ userId: 123, userSid: '' }).isEqual('123')).toBe(true);
  expect(Buyer.create({ userId: 0 }).isEqual(0)).toBe(false);
  expect(Goods.create({}).buyer.isEqual('undefined')).toBe(false);
  expect(Buyer.create({ mobile: 79161234567 }).formattedPhone).toBe('+7 (***) ***-45-67');
});

test('groups go by name; among namesakes numeric ids rise and come before the others', () => {
  const buyers = [
    { userSid: 'z', name: 'Жуков' },
    { userId: 30, name: 'Жуков' },
    { userSid: 'a', name: 'Жуков' },
    { userSid: '4', name: 'Жуков' },
    { userSid: '30', name: 'Жуков' },
    { userId: 1, name: 'Ёлкин' },
    { userId: 2, name: 'авдеев' },
    { userId: 0 },
    undefined,
    {},
  ];
  const groups = groupByBuyer(buyers.map((buyer, id) => Goods.create({ id, buyer })));
  expect(groups.map(({ goods }) => goods.map(({ id }) => id))).toEqual([[7], [8, 9], [6], [5], [3], [1, 4], [0], [2]]);
});
