import type { Point, State } from '../state';
import { addBuyer, addGoods, buyerId } from './goods';
import type { Product } from './products';

type Order = [buyer: number, name: string, cell: number, ...items: Product[]];

export function addCourier(state: State, point: Point, id: number | string, orders: Order[]) {
  const goods = orders.flatMap(([userId, name, cell, ...items]) => {
    const buyer = addBuyer(state, userId, name);
    point.cells.set(buyerId(buyer.record), cell);
    return items.map((product) => addGoods(state, point, buyer, product, { status: 'GOODS_COURIER_CHECKING', cell }));
  });
  point.couriers.set(String(id), { goods, stage: 'expected' });
}

export function addCourierOfTheDay(state: State, point: Point) {
  addCourier(state, point, 77, [
    [771, 'Тихонова Елена', 112, 'sweater', 'cream', 'linen'],
    [772, 'Беляев Антон', 34, 'headphones'],
    [773, 'Зуева Наталья', 41, 'jacket', 'book'],
  ]);
}
