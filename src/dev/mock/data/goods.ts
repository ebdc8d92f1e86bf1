/*
 * Builds the goods that the mock server answers with: ready, declined, cancelled and updated
 * lists, the transfer boxes and the goods of two boxes. Each goods record starts from the defaults
 * of goodsRecord, and small helpers stack partial objects on top, where a later spread wins over
 * an earlier one. The helper order fills buyer, cell, price and card, ready adds keys that
 * goodsRecord lacks, and returned and notReturned set the state of goods in a box. The lists are
 * built once on import, from fixed ids and codes.
 */
import { userRecord } from './build';
import { buyer, buyerBySid, card, goodsRecord, testUid } from './goodsRecord';

const cash = { payment_type: 'PAYMENT_BY_CASH', payment_type_value: 'CSH' };
const unpaid = { need_payment_for_giveout: true };
const noReturn = { no_return: true };
const noArticle = { vendor_code: 0, model_code: 0 };
/**
 * The empty payment_type_value has to follow the cash spread, or 'CSH' would win. No info is set,
 * so the record keeps the blank card of goodsRecord.
 */
const unknownProduct = (code: number) => ({ ...noArticle, ...cash, payment_type_value: '', sticker_code: 0, barcode: String(code) });

type Card = ReturnType<typeof card>;
/**
 * Records merge one level deep, so buyer and info replace the defaults whole and must be complete
 * objects. Differences come last and can override even the four values passed by position.
 */
const order = (to: object, cell: number, price: number, info: Card, differences: object = {}) => ({
  buyer: to,
  cell,
  price,
  info,
  ...differences,
});

/**
 * These five keys are not in goodsRecord, so they land after its own. The unpaid differences turn
 * need_payment_for_giveout to true.
 */
const ready = (id: number, code: number, differences: object) =>
  goodsRecord(id, code, {
    is_paid: false,
    need_payment_for_giveout: false,
    status_id: 0,
    auto_cancel: null,
    is_repacked: false,
    ...differences,
  });

/**
 * The code follows from the id: 859362 gives 100063859362. All four items share one buyer and cell
 * 147, and a test counts them by that cell. Only payment_type_value changes; payment_type stays
 * PAYMENT_BY_CARD.
 */
const onTryOn = (id: number, name: string, goods_size: string, payment_type_value: string) =>
  ready(id, 100_063_000_000 + id, {
    ...order(buyer(14701), 147, 10001, card(name, 'Одежда', { parent_id: 666, color: 'синий', goods_size })),
    try_on: true,
    payment_type_value,
  });

/**
 * Buyers 31001, 31002 and 31005 have two items each in one cell. Item 801188 names no buyer and so
 * keeps NO_BUYER.
 */
export const mockGoodsReady = {
  data: [
    onTryOn(859362, 'Пальто шерстяное', 'XL', 'SRT'),
    onTryOn(859361, 'Пиджак льняной', 'S', 'CIF'),
    onTryOn(859360, 'Платье вечернее', 'XS', 'CIF'),
    onTryOn(859359, 'Шарф кашемировый', '0', 'CIF'),
    ready(801204, 412000871, { ...unknownProduct(412000871), buyer: buyerBySid(20311), item_uid: 'zade_internal_item_uid_412000871' }),
    ready(801188, 412000872, { ...unknownProduct(412000872), item_uid: 'zade_internal_item_uid_412000872_144_2024-06-27' }),
    ready(790415, 11600179201, order(buyer(31001), 12, 1890, card('Кеды', 'Обувь', { color: 'белый', goods_size: '39' }), unpaid)),
    ready(790416, 11600179202, order(buyer(31001), 12, 640, card('Панама', 'Шляпы', { color: 'хаки', goods_size: '57-58' }), unpaid)),
    ready(781032, 11600179203, order(buyer(31002), 25, 215, card('Чай зелёный', 'Чай', noReturn), { ...cash, ...unpaid })),
    ready(781033, 11600179204, order(buyer(31002), 25, 330, card('Кофе молотый', 'Кофе', noReturn), { ...cash, ...unpaid })),
    ready(764870, 11600179205, order(buyerBySid(20312), 58, 990, card('Кружка', 'Посуда', { color: 'красный' }), { ...cash, ...unpaid })),
    ready(752119, 11600179206, order(buyerBySid(20313), 73, 2450, card('Лампа настольная', 'Свет', { color: 'чёрный', pics_cnt: 23 }))),
    ready(733508, 11600179207, order(buyer(31003), 96, 480, card('Зонт', 'Зонты', { color: 'серый' }), { barcode: '2037000451128' })),
    ready(720941, 11600179208, order(buyer(31004), 310, 175, card('Блокнот', 'Канцелярия', { pics_cnt: 3 }), noArticle)),
    ready(701356, 11600179209, order(buyer(31005), 511, 760, card('Шампунь', 'Уход', noReturn), { item_uid: testUid(1716200000001) })),
    ready(701357, 11600179210, order(buyer(31005), 511, 540, card('Бальзам', 'Уход', noReturn), { item_uid: testUid(1716200000002) })),
  ],
  // Contradicts the records on purpose, as does the total of the cancelled goods.
  total: 14,
};

export const mockGoodsDeclined = {
  data: [
    goodsRecord(624310, 11600179211, {
      ...order(buyerBySid(20314), 42, 7310, card('Набор кастрюль', 'Посуда', { ...noReturn, color: 'стальной', pics_cnt: 17 })),
      status: 'GOODS_DECLINED',
      status_updated: '2024-04-22T09:35:54Z',
    }),
  ],
  total: 1,
};

/**
 * Shared by the cancelled list and box 295010, where the same item, id 599979, appears again; a
 * change here shows in both.
 */
const shirt = card('Футболка', 'Одежда', { color: 'зелёный', goods_size: 'L' });

export const mockGoodsCancel = {
  data: [
    goodsRecord(599979, 100063000006, {
      ...order(buyerBySid(20315), 1, 407, shirt, cash),
      status: 'GOODS_CANCEL',
      status_updated: '2024-02-06T08:20:26.517Z',
    }),
  ],
  total: 2,
};

/**
 * Passing known drops the default that sets user_id, so it is repeated here to have both
 * identifiers filled.
 */
const knownBothWays = buyer(20316, { user_id: 20316, user_sid: '20316' });
export const mockGoodsUpdated = {
  data: [goodsRecord(845027, 11600179212, order(knownBothWays, 812, 296, card('Коврик', 'Дом', { color: 'бежевый' })))],
  total: 1,
};

/**
 * A null closed stands for a box not closed yet. The goods_count is typed by hand: the 8 of box
 * 295010 has to agree with the eight records of mockTransferboxGoods295010.
 */
const box = (id: number, box_code: number, created_by: object, goods_count: number, created: string, closed: string | null) => ({
  id,
  box_code,
  created_by,
  shipment_id: 0,
  type: 'BOX_RETURN_BY_CLIENT',
  goods_count,
  created,
  closed,
  count_box: 0,
});
const packer = userRecord(48151701, 'Коробов Игнат ', 79995550701, { country: 'RU' });
const formerPacker = userRecord(48151702, 'Лентина Зоя ', 79995550702);

export const mockTransferboxList = {
  data: [
    box(295010, 1111222015, packer, 8, '2024-04-18T12:41:07.318455Z', null),
    box(295005, 1111222018, packer, 2, '2024-04-18T09:02:33.90417Z', '2024-04-18T11:15:48.660213Z'),
    box(294945, 12312312321123, formerPacker, 0, '2024-03-11T07:26:19.045Z', '2024-03-12T16:03:02Z'),
  ],
};

/**
 * The empty item_uid replaces the one that goodsRecord derives from the code.
 */
const inBox = { status: 'GOODS_RETURNED', status_updated: '2024-04-22T09:33:50.05028Z', buyer_delivery_status: false, item_uid: '' };

function returned(id: number, code: number, user_id: number, cell: number, price: number, info: Card, differences: object = {}) {
  // With user_id 0 the record's own id supplies the buyer's number: item 597903 gets the name
  // GeneratedBuyer597903 but keeps user_id 0.
  const from = buyer(user_id || id, { user_id, mobile: 0 });
  return goodsRecord(id, code, { ...inBox, ...order(from, cell, price, info, differences), price_with_sale: price });
}

/**
 * The status must come after inBox, which would otherwise leave it at GOODS_RETURNED.
 */
const notReturned = (id: number, code: number) =>
  goodsRecord(id, code, { ...inBox, ...unknownProduct(code), status: 'GOODS_RETURN_ERROR' });

export const mockTransferboxGoods294996 = {
  data: [
    notReturned(597841, 412000873),
    notReturned(597842, 412000874),
    returned(597903, 11600179213, 0, 2, 169, card('Мыло', 'Уход', { ...noReturn, color: 'розовый', pics_cnt: 4 })),
  ],
};

/** The article whose product content the mock server answers. */
export const DESCRIBED_ARTICLE = { vendor_code: 150600214, model_code: 250600214 };

/**
 * Id 600214 already yields the numbers of DESCRIBED_ARTICLE by default; spreading the constant
 * keeps the record on that article even if its id changes.
 */
export const mockTransferboxGoods295010 = {
  data: [
    returned(599979, 100063000006, 0, 1, 407, shirt, { ...cash, scanned_code: '1000599979' }),
    returned(599980, 100063000007, 0, 1, 438, card('Ремень', 'Ремни', { color: 'коричневый' }), { ...cash, scanned_code: '1000599980' }),
    returned(599981, 100063000009, 0, 1, 120, card('Губки для посуды', 'Дом'), { scanned_code: '1063001101' }),
    returned(599982, 100063000010, 0, 1, 38, card('Карандаш', 'Канцелярия'), { scanned_code: '1063001102' }),
    returned(600214, 11600179214, 32001, 429, 312, card('Чехол для телефона', 'Чехлы'), DESCRIBED_ARTICLE),
    returned(600377, 11600179215, 32002, 486, 254, card('Крем для рук', 'Уход', noReturn)),
    returned(601045, 11600179216, 32003, 1061, 399, card('Игра для взрослых', 'Игры', { ...noReturn, adult: true })),
    returned(602118, 11600179217, 32004, 2073, 87, card('Батарейки', 'Электрика', noReturn)),
  ],
};
