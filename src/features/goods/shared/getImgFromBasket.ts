import { twoDigits } from '@/helpers/format';
import { productImageHostUrl } from '@/platform/settings';

/** The last volume of host 01, of host 02 and so on. Later volumes lie on host 01 again. */
const LAST_VOLUMES = [143, 287, 431, 719, 1007, 1061, 1115, 1169, 1313, 1601, 1655, 1919, 2045, 2189, 2405, 2621, 2837, 3053];

/** The address of a product photo. `picsCnt` is the photo's number, counted from 1. */
export function getImgFromBasket({ nm, size = 'big', picsCnt }: { nm: number; size?: string; picsCnt?: number }) {
  const vol = Math.floor(nm / 100_000);
  const hostNumber = LAST_VOLUMES.findIndex((last) => vol <= last) + 1 || 1;
  const host = productImageHostUrl(twoDigits(hostNumber));
  return `${host}/vol${vol}/part${Math.floor(nm / 1000)}/${nm}/images/${size}/${picsCnt || 1}.webp`;
}
