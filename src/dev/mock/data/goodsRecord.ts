/**
 * Supplies the buyers, product cards and goods records from which the goods and returns data are
 * put together. The builders spread differences over complete defaults, so a caller names just
 * what deviates. The merge is shallow: a buyer or info given to goodsRecord replaces the default
 * object whole. In buyer, passing known also drops the default argument, so buyer(7) has user_id 7
 * while buyer(7, { mobile: 0 }) has user_id 0.
 */
export const buyer = (number: number, known: { user_id?: number; user_sid?: string; mobile?: number } = { user_id: number }) => ({
  user_id: 0,
  name: `GeneratedBuyer${number}`,
  mobile: 79_000_000_000 + number,
  user_sid: '',
  ...known,
});
export const buyerBySid = (number: number) => buyer(number, { user_sid: String(number) });
export const NO_BUYER = { user_id: 0, name: '', mobile: 0, user_sid: '' };

export const card = (name: string, subject_name: string, differences: object = {}) => ({
  name,
  color: '',
  brand: 'Образец',
  goods_size: '0',
  no_return: false,
  pics_cnt: 5,
  adult: false,
  parent_id: 0,
  subject_name,
  ...differences,
});

/**
 * goodsRecord applies this to shk_code, so a uid can be foreseen from the code, as the repackaging
 * test does with 11600179150.
 */
export const testUid = (number: number) => `zade_test_item_uid_ok_${number}`;

/** A ready item, paid by card. Whatever the differences, the keys keep this order. */
export const goodsRecord = (id: number, shk_code: number, differences: object) => ({
  id,
  // Beyond what a JavaScript number holds exactly, as the server's are.
  rid: -id * 9_100_000_000_000,
  shk_code,
  sticker_code: 1_000_000_000 + id,
  barcode: String(1_060_000_000 + id),
  excise: '',
  vendor_code: 150_000_000 + id,
  model_code: 250_000_000 + id,
  buyer: NO_BUYER,
  delivery: '',
  status: 'GOODS_READY',
  ext_barcode: '',
  cell: 0,
  office_destination: '',
  price: 0,
  info: card('', '', { brand: '', goods_size: '', pics_cnt: 0 }),
  status_updated: '2024-07-25T14:59:56.422322Z',
  payment_type: 'PAYMENT_BY_CARD',
  payment_type_value: 'CRD',
  scanned_code: String(shk_code),
  currency: '₽',
  need_trust_sign: false,
  trust_sign_equation: '',
  good_decline_claim: null,
  buyer_delivery_status: true,
  transfer_box_id: 0,
  sm_id: 0,
  try_on: false,
  item_uid: testUid(shk_code),
  sale_conditions: 0,
  has_defect_mark: false,
  zl_item: '',
  pickpoint_id: 0,
  entry: '',
  mark: 'NO_MARK',
  can_create_overstock_ticket: false,
  is_substitutor: false,
  price_with_sale: 0,
  wctype_id: 0,
  ...differences,
});
