import type { Point, State } from '../state';
import { addBuyer, addGoods, buyerId } from './goods';
import { livelyDay } from './livelyDay';
import { products } from './products';

const READY_GOODS = 15_000;
const BUYERS = 5000;
/** Beyond the cells of the lively day. */
const FIRST_CELL = 200;

const STEMS = 'Ба Во Гри До Жу Зо Ка Ле Ми Но Пе Ру Со Ти Фо Ха Че Ша Ю Я'.split(' ');
const ENDINGS = 'ранов лков шин рохов ков рин линин бедев ронов сов тров денко мичев хонов'.split(' ');
const NAMES = 'Андрей Борис Виктор Глеб Денис Егор Иван Кирилл Лев Михаил Олег Павел Роман'.split(' ');

const pick = <T>(list: readonly T[], index: number) => list[index % list.length] as T;

/** Adds ready goods of many buyers, in mixed order. */
function fillShelves(state: State, point: Point) {
  const buyers = Array.from({ length: BUYERS }, (_, index) => {
    const name = `${pick(STEMS, index * 7)}${pick(ENDINGS, Math.floor(index / STEMS.length))} ${pick(NAMES, index)}`;
    const buyer = addBuyer(state, 10_000 + index, name);
    point.cells.set(buyerId(buyer.record), FIRST_CELL + index);
    return buyer;
  });
  const held = [...point.goods.values()].filter(({ status }) => status === 'GOODS_READY').length;
  for (let index = held; index < READY_GOODS; index++)
    addGoods(state, point, pick(buyers, index * 1237), pick(products, index), { is_paid: index % 4 > 0 });
}

/** The lively day with as many goods ready at the first point as a device ever loads. */
export function fullShelves(state: State) {
  livelyDay(state);
  fillShelves(state, state.points.get(1) as Point);
}
