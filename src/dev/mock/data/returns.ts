/*
 * Provides the data for returns and repackaging around two cancelled goods, one to be repacked and
 * one not. The goods info and the repackaging status use the same two keys, so the answers for one
 * item can be picked as a pair, and the repack constants identify the first item. The last two
 * exports are fixed objects that depend on neither.
 */
import { buyer, buyerBySid, card, goodsRecord, testUid } from './goodsRecord';

/** The sticker `*rNsr85y`, as the goods-info call sends it. */
export const REPACK_CODE_BASE64 = 'KnJOc3I4NXk=';
/**
 * Must use the same code as toRepack, whose item_uid goodsRecord derives from it.
 */
export const REPACK_ITEM_UID = testUid(11600179150);

/**
 * The status follows the spread because both records carry the default GOODS_READY. The picture
 * appears twice, as a plain list entry and as JSON text in files.
 */
const goodsInfo = (data: object, picture: string) => ({
  status: 'GoodsDataStatusOK',
  data: { ...data, status: 'GOODS_CANCEL' },
  claim_comment: 'string',
  defect_claim_approved: true,
  claim_status: 'DEFECT_CLAIM_ON_CONSIDERATION',
  claim_photos: [picture],
  decline_claim: [
    {
      claim_type: 'DeclineClaimUnknown',
      description: 'string',
      employee_id: 0,
      files: JSON.stringify({ url: picture }),
      goods_id: 0,
      id: 0,
      status: 'DeclineClaimStatusNew',
    },
  ],
});

const toRepack = goodsRecord(625654, 11600179150, {
  sticker_code: 1026179150,
  barcode: '1260179150',
  buyer: buyer(33001),
  cell: 200,
  price: 419,
  info: card('Отменённый товар (NeedToRepack)', 'Посуда', { no_return: true, pics_cnt: 8 }),
  status_updated: '2024-04-24T12:57:26.328558Z',
});

/**
 * Here scanned_code repeats the sticker code; toRepack keeps the default, the text of its
 * shk_code.
 */
const notToRepack = goodsRecord(999328, 100063000008, {
  sticker_code: 1000631008,
  barcode: '1063001099',
  buyer: buyerBySid(33002),
  cell: 1,
  price: 241,
  info: card('Отменённый товар (NotRepackaged)', 'Одежда', { color: 'синий', goods_size: '', pics_cnt: 2, parent_id: 3 }),
  status_updated: '2024-02-06T08:20:26.517Z',
  scanned_code: '1000631008',
});

export const goodsInfoMockData = (picture: string) => ({
  NeedToRepackGoods: goodsInfo(toRepack, picture),
  NotRepackagedGoods: goodsInfo(notToRepack, picture),
});

/**
 * The item_uid does not echo the uid that was asked for, so status alone tells the two answers
 * apart.
 */
export const repackagingStatusMockData = {
  NeedToRepackGoods: { data: [{ item_uid: 'string', status: 'NeedToRepack' }] },
  NotRepackagedGoods: { data: [{ item_uid: 'string', status: 'NotRepackaged' }] },
};

export const stickerChangeMockData = {
  goods_id: 0,
  goods_sticker: 'string',
  item_uid: 'string',
  new_goods_sticker: 'string',
  repack_package: 'EMPTY',
  tare_sticker: 'string',
};

export const returnMockData = {
  by_buyer_code: true,
  description: 'string',
  goods_id: 0,
  item_uid: 'string',
  manual: true,
  scanned_code: 'string',
  search_base64: 'string',
  transferbox_id: 0,
};
