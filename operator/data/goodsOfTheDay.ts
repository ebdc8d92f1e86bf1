import type { GoodsRecord, Point, State } from '../state';
import { daysAgo } from './build';
import { addBuyer, addGoods, buyerId } from './goods';
import type { Product } from './products';

type Item = Product | [Product, Partial<GoodsRecord>];
type Row = [id: number | string, name: string, cell: number | null, ...items: Item[]];

/** Never before midnight, so that it is "today" at any hour. */
const earlierToday = (minutes: number) => new Date(Math.max(new Date().setHours(0, 0, 0, 0), Date.now() - minutes * 60_000)).toISOString();

/** Every buyer's QR code is the id followed by `_123_12345`. The stickers `*isC` and `!MJAB` wait to be accepted at the first point. */
export function addGoodsOfTheDay(state: State) {
  const unpaid = { is_paid: false };
  const payFirst = { is_paid: false, sale_conditions: 1 << 3 };
  const onTryOn = { try_on: true, status_updated: earlierToday(5) };
  const cancelled = { status: 'GOODS_CANCEL', status_updated: earlierToday(180) } as const;
  const declined = { status: 'GOODS_DECLINED', status_updated: earlierToday(90) } as const;
  const broughtBack = { status: 'GOODS_RETURN_AFTER_RECEIVED', status_updated: daysAgo(2) } as const;
  const issued = (minutes: number) => ({ status: 'GOODS_RECIEVED', status_updated: earlierToday(minutes) }) as const;
  const expected = (scanned_code: string) => ({ status: 'GOODS_ONWAY', scanned_code, status_updated: daysAgo(3) }) as const;

  const shelves: Row[][] = [
    [
      [501, 'Иванова Анна', 12, 'dress', ['boots', unpaid], ['sweater', expected('555')]],
      [502, 'Петров Сергей', 7, 'sneakers', 'backpack', ['jeans', cancelled]],
      [503, 'Кузнецова Ольга', 3, ['jacket', { ...onTryOn, ...unpaid }], ['sweater', onTryOn]],
      [504, 'Смирнов Алексей', 5, ['phone', payFirst], 'headphones'],
      [505, 'Морозова Екатерина', 21, 'linen', ['cream', cancelled], ['coffee', declined]],
      [506, 'Волков Дмитрий', 9, ['kettle', unpaid], ['shirt', unpaid], ['book', unpaid]],
      [507, 'Новикова Мария', 15, 'earrings'],
      [508, 'Фёдоров Игорь', 18, ['jacket', issued(90)], ['boots', declined]],
      ['c7f3a9', 'Ахметова Алия', 104, 'bricks', 'book', 'shirt', 'dress'],
      [510, 'Лебедева Татьяна', null, ['sneakers', issued(25)], ['cream', issued(25)]],
      [511, 'Романов Николай', null, ['headphones', issued(140)]],
      [512, 'Зайцева Полина', null, ['jeans', broughtBack]],
      [513, 'Орлов Максим', null, ['backpack', expected('777')]],
    ],
    [
      [601, 'Гарипов Тимур', 2, 'jacket', ['jeans', unpaid]],
      [602, 'Сафина Лилия', 6, 'linen', ['dress', cancelled]],
      [603, 'Егорова Дарья', null, ['book', issued(45)]],
    ],
    [
      [701, 'Демидов Артём', 1, 'kettle'],
      [702, 'Крылова Вера', 4, 'bricks', ['sweater', unpaid]],
    ],
  ];

  shelves.forEach((rows, index) => {
    const point = state.points.get(index + 1);
    if (point) for (const row of rows) addRow(state, point, row);
  });

  const first = state.points.get(1);
  for (const product of ['shirt', 'kettle'] as const)
    if (first) addGoods(state, first, undefined, product, { status: 'GOODS_ACCEPT_ERROR' });
}

function addRow(state: State, point: Point, [id, name, cell, ...items]: Row) {
  const buyer = addBuyer(state, id, name);
  if (cell) point.cells.set(buyerId(buyer.record), cell);
  for (const item of items) {
    const [product, fields] = typeof item === 'string' ? [item] : item;
    addGoods(state, point, buyer, product, fields);
  }
}
