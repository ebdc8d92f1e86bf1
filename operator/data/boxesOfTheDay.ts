import type { IncomingBox, Point, State } from '../state';
import { addBuyer, addGoods } from './goods';

const todayAt = (hour: number, minute = 0) => new Date(new Date().setHours(hour, minute, 0, 0)).toISOString();

/** `TRBX123`, `TRBX124` and `TRBX40071125` wait to be accepted; the last holds a single item, which is accepted with it. */
export function addBoxesOfTheDay(state: State, point: Point) {
  const rows: [boxID: number, ttnid: number, status: IncomingBox['status'], goodsCount: number, due: number, activated?: string][] = [
    [40_071_093, 9001, 'BoxAccepted', 31, 12, todayAt(9, 12)],
    [40_071_094, 9001, 'BoxAccepted', 8, 12, todayAt(9, 15)],
    [123, 9002, 'WasDelivered', 24, 18],
    [124, 9002, 'WasDelivered', 17, 18],
    [40_071_125, 9003, 'WasDelivered', 1, 20],
    [40_071_180, 9004, 'OnTheWay', 12, 21],
  ];
  for (const [boxID, ttnid, status, goodsCount, due, activated = null] of rows)
    point.incomingBoxes.set(boxID, { boxID, ttnid, status, goodsCount, arrivaled: todayAt(due), activated });

  addGoods(state, point, addBuyer(state, 540, 'Тихонова Елена'), 'kettle', { status: 'GOODS_ONWAY', transfer_box_id: 40_071_125 });
}
