import { buyerId, setStatus } from '../data/goods';
import type { productFields } from '../data/products';
import { refuse, route } from '../route';
import type { Courier, GoodsRecord, Point } from '../state';

type Named = { courier_id: number | string };

const ROUBLE = 643;

const courierOf = (point: Point, { courier_id }: Named) => point.couriers.get(String(courier_id)) ?? refuse(404, 'Курьер не найден');

const checkedIn = (courier: Courier) => (courier.stage === 'expected' ? refuse(409, 'Курьер не отмечен на ПВЗ') : courier);

function productOf(item: GoodsRecord) {
  const { item_uid, cell, price, shk_code, vendor_code } = item;
  const { pics_cnt, brand, name, goods_size, color } = item.info as ReturnType<typeof productFields>['info'];
  const info = { nm_id: vendor_code, pics_cnt, brand, name, size: goods_size, color };
  return { item_uid, cell, price, price_ru: price, currency_id: ROUBLE, shk_code, info };
}

export const couriers = [
  route<Named>('POST base /api/zl-courier/pickpoint-check-in', ({ point, body }) => {
    courierOf(point, body).stage = 'checkedIn';
    return {};
  }),

  route<Named>('POST base /api/zl-courier/find-products', ({ point, body }) => {
    const { goods } = checkedIn(courierOf(point, body));
    return { products: goods.filter((item) => item.status === 'GOODS_COURIER_CHECKING').map(productOf) };
  }),

  // Both finishing calls may come again, from a device that lost the answer.
  route<Named>('POST base /api/zl-courier/pickpoint-confirm', ({ point, body }) => {
    checkedIn(courierOf(point, body)).stage = 'confirmed';
    return {};
  }),

  route<{ item_uids?: string[] }>('POST base /api/zl-courier/set-goods-courier', ({ point, body: { item_uids } }) => {
    if (!item_uids?.length) return refuse(400, 'Не указаны товары');
    const confirmed = [...point.couriers.values()].flatMap(({ stage, goods }) => (stage === 'confirmed' ? goods : []));
    const items = item_uids.map((uid) => confirmed.find((item) => item.item_uid === uid) ?? refuse(409, 'Выдача курьеру не подтверждена'));
    for (const item of items) {
      setStatus(item, 'GOODS_COURIER');
      point.cells.delete(buyerId(item.buyer));
    }
    return {};
  }),
];
