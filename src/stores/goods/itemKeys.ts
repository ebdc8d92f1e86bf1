import dayjs from 'dayjs';
import { DISPLAY_DASH_DATE_FORMAT } from '@/helpers/dates';

const INTERNAL_UID = 'zade_internal_item_uid';

export function generateItemUid(itemUid: string | undefined, shkCode: number | undefined, pickPointId: number | undefined) {
  return itemUid || `${INTERNAL_UID}_${shkCode}_${pickPointId}_${dayjs().format(DISPLAY_DASH_DATE_FORMAT)}`;
}

/** The key of an item in the goods store. An internal uid names the point already. */
export function generateStoreId(itemUid: string | undefined, shkCode: number | undefined, pickPointId: number | undefined) {
  const uid = generateItemUid(itemUid, shkCode, pickPointId);
  return uid.startsWith(INTERNAL_UID) ? uid : `${uid}-${pickPointId}`;
}

export const zlItemCodeToShk = (code: string) => code.slice(code.lastIndexOf(';') + 1).replaceAll(' ', '');
