import { codeDrawing } from '../codePicture';
import { buyerId, freeCellIfEmpty, setStatus } from '../data/goods';
import { goodsNumber } from '../data/stickers';
import { kept } from '../kept';
import { Answer, openRoute, refuse, route } from '../route';
import type { GoodsRecord, GoodsStatus, Point } from '../state';

type Search = { search_base64: string; phone?: number | string };
type Repacking = { goods_id: number; goods_sticker: string; new_goods_sticker: string; tare_sticker: string; repack_package: number };

/** A buyer has held these goods, so their packaging is open. */
const OPENED: readonly GoodsStatus[] = ['GOODS_DECLINED', 'GOODS_RECIEVED', 'GOODS_RETURN_AFTER_RECEIVED'];
const FIT_FOR_BOX: readonly GoodsStatus[] = [...OPENED, 'GOODS_READY', 'GOODS_CANCEL', 'GOODS_ACCEPT_ERROR'];

/** Of a session: the ids of the points at which its device has passed the check. */
const verifiedPoints = kept(() => new Set<number>());
/** Of a point: the codes that repackaged items had at first, by `item_uid`. */
const firstCodes = kept(() => new Map<string, string>());

const decoded = (base64: string) => Buffer.from(base64, 'base64').toString();
const goodsOf = (point: Point) => [...point.goods.values()];
const itemById = (point: Point, id: number) => goodsOf(point).find((item) => item.id === id) ?? refuse(404, 'Товар не найден');

function openBox(point: Point, isMeant: (box: { id: number; box_code: number }) => boolean) {
  const box = [...point.returnBoxes.values()].find(isMeant) ?? refuse(404, 'Коробка не найдена');
  return box.closed ? refuse(409, 'Коробка уже закрыта') : box;
}

function buyersRecord({ scanned_code, sticker_code, shk_code, vendor_code, status_updated, buyer, info }: GoodsRecord) {
  const { name, no_return } = info as { name: string; no_return: boolean };
  const codes = { shk: shk_code, sticker: sticker_code ?? scanned_code };
  return { ...codes, info: JSON.stringify({ name, noReturn: no_return }), vendor_code, status_updated, buyer: { phone: buyer.mobile } };
}

/** Returns into a box and from home, repackaging, and the check of a new device. */
export const returns = [
  route<Search>('POST base /api/v2/goods/info/new', ({ point, body }) => {
    const code = goodsNumber(decoded(body.search_base64));
    const item = goodsOf(point).find(({ scanned_code, status }) => scanned_code === code && status !== 'GOODS_ONWAY');
    if (!item) return { status: 'GoodsDataStatusUnknown' };
    const isIssued = item.status === 'GOODS_RECIEVED';
    if (isIssued && !point.flags.dynamics.is_return_after_received_enabled && Number(body.phone) !== item.buyer.mobile)
      return { status: 'GoodsDataStatusPhoneRequired' };
    const claim = isIssued && item.mark !== 'NO_MARK' ? 'Заявка на возврат по браку одобрена. Проверьте комплектность.' : '';
    return { status: 'GoodsDataStatusOK', data: item, claim_comment: claim, defect_claim_approved: claim !== '' };
  }),

  route<Search & { transferbox_id: number; goodsID: number }>('POST base /api/v2/goods/return/new', ({ point, body }) => {
    if (decoded(body.search_base64) !== String(body.goodsID)) refuse(400, 'Неверный код товара');
    const box = openBox(point, ({ id }) => id === body.transferbox_id);
    const item = itemById(point, body.goodsID);
    if (!FIT_FOR_BOX.includes(item.status)) refuse(409, 'Товар уже возвращён');
    setStatus(item, 'GOODS_RETURNED', { transfer_box_id: box.id, cell: 0 });
    freeCellIfEmpty(point, buyerId(item.buyer));
    return { data: item };
  }),

  route<{ item_uid: string }>('POST base /api/v2/goods/return/after_received', ({ point, body }) => {
    const item = point.goods.get(body.item_uid) ?? refuse(404, 'Товар не найден');
    if (item.status !== 'GOODS_RECIEVED') refuse(409, 'Из дома можно вернуть только выданный товар');
    return { data: setStatus(item, 'GOODS_RETURN_AFTER_RECEIVED') };
  }),

  route('GET main /tools/get_list_of_user_goods_by_user_id', ({ state, point, query }) => {
    const id = query.get('user_id') ?? '';
    const buyer = state.buyers.get(id);
    if (buyer && !buyer.codes.includes(Number(query.get('buyer_code')))) refuse(400, 'Неверный код покупателя');
    const issued = goodsOf(point).filter((item) => item.status === 'GOODS_RECIEVED' && buyerId(item.buyer) === id);
    const isNew = (item: GoodsRecord) => Date.now() - Date.parse(item.status_updated) < 86_400_000;
    const listed = (items: GoodsRecord[]) => (items.length ? items.map(buyersRecord) : undefined);
    return { new_goods: listed(issued.filter(isNew)), old_goods: listed(issued.filter((item) => !isNew(item))) };
  }),

  route('GET base /api/v2/goods/get-mark', ({ state, point, query, origin }) => {
    const item = goodsOf(point).find(({ shk_code }) => String(shk_code) === query.get('shk')) ?? refuse(404, 'Товар не найден');
    const unfinished = { comment: 'Трещина на корпусе', photos: Array(4).fill(`${origin}/samples/photo.png`), defect_type: 0 };
    const { comment, photos, defect_type } = state.defects.get(item.item_uid) ?? unfinished;
    return { comment, photos, defect_type };
  }),

  route('GET base /api/v1/repackaging-status', ({ point, query }) => ({
    data: query.getAll('itemUids').flatMap((item_uid) => {
      const item = point.goods.get(item_uid);
      return item ? { item_uid, status: OPENED.includes(item.status) ? 'NeedRepackaging' : 'NotRepackaged' } : [];
    }),
  })),

  // The first sticker stays good for another try: the return that follows this call may fail.
  route<Repacking>('POST base /api/v2/repackaging/goods', ({ point, body }) => {
    if (!point.record.is_repackaged) refuse(403, 'Переупаковка недоступна на этом ПВЗ');
    if (![1, 2, 3].includes(body.repack_package)) refuse(400, 'Не выбран сейф-пакет');
    openBox(point, ({ box_code }) => `TRBX${box_code}` === decoded(body.tare_sticker));
    const item = itemById(point, body.goods_id);
    const first = firstCodes(point).get(item.item_uid) ?? item.scanned_code;
    if (![first, item.scanned_code].includes(goodsNumber(decoded(body.goods_sticker)))) refuse(400, 'Стикер принадлежит другому товару');
    const scanned_code = goodsNumber(decoded(body.new_goods_sticker));
    if (goodsOf(point).some((other) => other !== item && other.scanned_code === scanned_code)) refuse(409, 'Стикер уже использован');
    firstCodes(point).set(item.item_uid, first);
    setStatus(item, item.status, { scanned_code });
  }),

  route('GET base /api/v2/verification/get', ({ token, point }) => ({ verified: verifiedPoints(token.session).has(point.record.id) })),

  route<{ cell: number; uids: string[] }>('POST base /api/v2/verification/set', ({ token, point, body }) => {
    const inCell = goodsOf(point).filter(({ status, cell }) => status === 'GOODS_READY' && cell === body.cell);
    const owner = inCell.find(({ item_uid }) => item_uid === body.uids[0])?.buyer;
    const expected = inCell.filter(({ buyer }) => owner && buyerId(buyer) === buyerId(owner));
    const verified = !!owner && expected.length === body.uids.length && expected.every(({ item_uid }) => body.uids.includes(item_uid));
    if (verified) verifiedPoints(token.session).add(point.record.id);
    return { verified };
  }),

  openRoute('GET base /api/v2/barcode/{code}/{width}/{height}', async ({ params: { code = '', width, height } }) => {
    // Loaded late, for it is heavy; and not by `import()`, which the unit tests cannot run.
    const sharp: typeof import('sharp').default = require('sharp');
    const bars = sharp(await codeDrawing(code, 'Code128')).resize(Number(width), Number(height), { fit: 'fill', kernel: 'nearest' });
    return new Answer(200, await bars.png().toBuffer(), 'image/png');
  }),
];
