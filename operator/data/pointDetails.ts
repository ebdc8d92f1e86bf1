import { kept } from '../kept';
import type { Point } from '../state';

/** Goods a day: the larger the area, the fewer for each square metre. */
export function goodsLimitOf({ record }: Point) {
  const area = Number(record.area);
  const perMetre = 18 - [30, 50, 70].filter((bound) => area > bound).length;
  return Math.round(area * perMetre * Number(record.limit_coef));
}

export const timetableRequestsOf = kept((): { timetable: unknown; reason: unknown }[] => []);

/** Stands in stored addresses for the server's own, which is known only when a call comes. */
export const OWN_ADDRESS = '{origin}';

/** Makes a point one that can be saved as it is: a full description, three public photos and its papers. */
export function addPointDetails({ record }: Point) {
  const photos = ['generalPhoto', 'nightlyGeneralPhoto', 'clientAreaPhoto'];
  record.description =
    'От выхода из метро идите вдоль улицы в сторону площади, после аптеки поверните направо. Вход со стороны улицы, первый этаж.';
  record.actual_urls = JSON.stringify([
    ...photos.map((type) => ({ type, url: `${OWN_ADDRESS}/samples/photo.png?${type}.png`, isPublic: true })),
    { type: 'leaseDocument', url: `${OWN_ADDRESS}/main/api/v2/manage/orders/images/lease`, isPublic: false },
  ]);
}
