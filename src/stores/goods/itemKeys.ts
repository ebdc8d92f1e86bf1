import dayjs from 'dayjs';
import { DISPLAY_DASH_DATE_FORMAT } from '@/helpers/dates';

const INTERNAL_UID = 'zade_internal_item_uid';

const internalUids = new Map<string, string>();

/** An item that the server gives no uid keeps the one of its first day: with another one after midnight it would be listed and charged twice. */
export function generateItemUid(itemUid: string | undefined, shkCode: number | undefined, pickPointId: number | undefined) {
  if (itemUid) return itemUid;
  const item = `${INTERNAL_UID}_${shkCode}_${pickPointId}`;
  const uid = internalUids.get(item) ?? `${item}_${dayjs().format(DISPLAY_DASH_DATE_FORMAT)}`;
  internalUids.set(item, uid);
  return uid;
}

/** The key of an item in the goods store. An internal uid names the point already. */
export function generateStoreId(itemUid: string | undefined, shkCode: number | undefined, pickPointId: number | undefined) {
  const uid = generateItemUid(itemUid, shkCode, pickPointId);
  return uid.startsWith(INTERNAL_UID) ? uid : `${uid}-${pickPointId}`;
}

export const zlItemCodeToShk = (code: string) => code.slice(code.lastIndexOf(';') + 1).replaceAll(' ', '');
