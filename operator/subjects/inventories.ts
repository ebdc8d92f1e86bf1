/*
 * Runs two kinds of stocktaking at a point, inventories and audits, each with its own shelf of
 * records. Starting one copies the goods now in cells into a list, scanning marks or adds items,
 * and finishing closes it. `commonRoutes` gives both kinds the same list, view and scan; they
 * differ in how they finish, and only audits take marks and return a workbook. A shelf holds at
 * most one open record, which `start` ensures and `openOne` relies on.
 */
import { daysAgo } from '../data/build';
import { IN_CELL } from '../data/goods';
import type { productFields } from '../data/products';
import { goodsNumber } from '../data/stickers';
import { kept } from '../kept';
import { type Call, refuse, route } from '../route';
import { type GoodsRecord, nextId, type Point, type State } from '../state';
import { workbook } from '../workbook';

type Item = ReturnType<typeof itemOf>;
type Inventory = {
  id: number;
  pickpoint_id: number;
  created: string;
  /**
   * Null while the inventory is open; this alone tells an open one from a finished one.
   */
  finished: string | null;
  /**
   * Set by the first attempt to finish with goods still unscanned.
   */
  last_check_date: string | null;
  items: Item[];
};
/**
 * Gives the point's own array, which callers change in place.
 */
type Shelf = (point: Point) => Inventory[];

/**
 * `notScanned` has to stay 0: the scan and the workbook test the status for being falsy.
 */
const STATUS = { notScanned: 0, found: 1, foundOther: 2 };
const ROUBLE = 643;
/**
 * Also the list of marks an update may set. A new item has type 0, which is not here and leaves
 * its cell in the workbook empty.
 */
const MARKS: Record<number, string> = { 2: 'Брак', 3: 'Подмена' };

/** Newest first. */
export const inventoriesOf = kept((): Inventory[] => []);
/**
 * Kept apart from the inventories, so one of each may be open at the same time.
 */
const auditsOf = kept((): Inventory[] => []);

/**
 * A copy taken at this moment: a later change of cell or price on the goods does not show here.
 * The item has an id of its own and keeps that of the goods in `goods_id`.
 */
function itemOf(id: number, inventory_id: number, goods: GoodsRecord) {
  const { shk_code, cell, vendor_code, price, info } = goods;
  const { name, brand, goods_size, pics_cnt, no_return } = info as ReturnType<typeof productFields>['info'];
  const product = { vendor_code, name, brand, goods_size, pics_cnt, no_return, price, currency: ROUBLE };
  return { id, inventory_id, goods_id: goods.id, shk_code, cell, status: STATUS.notScanned, mark: false, good_type: 0, ...product };
}

/**
 * The counts are worked out on each call. Ten listed goods with seven scanned, plus one added by a
 * scan, give total 11, found 7, other 1 and not found 3.
 */
function recordOf({ items, ...inventory }: Inventory) {
  const count = (wanted: number) => items.filter(({ status }) => status === wanted).length;
  return {
    ...inventory,
    total_goods: items.length,
    found_goods: count(STATUS.found),
    found_other_goods: count(STATUS.foundOther),
    not_found_goods: count(STATUS.notScanned),
  };
}

const viewOf = (inventory: Inventory) => ({ inventory: recordOf(inventory), goods_inventories: inventory.items });
const openOne = (inventories: Inventory[]) => inventories.find(({ finished }) => !finished) ?? refuse(400, 'Нет начатой инвентаризации');
const byId = (inventories: Inventory[], id: unknown) =>
  inventories.find((inventory) => inventory.id === Number(id)) ?? refuse(404, 'Инвентаризация не найдена');

function newInventory(state: State, point: Point): Inventory {
  const id = nextId(state);
  const items = [...point.goods.values()].filter(({ status }) => IN_CELL.includes(status)).map((goods) => itemOf(nextId(state), id, goods));
  return { id, pickpoint_id: point.record.id, created: daysAgo(0), finished: null, last_check_date: null, items };
}

/** An inventory and an audit of `age` days ago, which found everything. Each call must name an older day than the one before. */
export function addPastInventories(state: State, point: Point, age: number) {
  for (const shelf of [inventoriesOf, auditsOf]) {
    const inventory = newInventory(state, point);
    for (const item of inventory.items) item.status = STATUS.found;
    // Goes to the end as the oldest, which keeps the shelf newest first. It finishes 0.05 days, or
    // 72 minutes, after it was created.
    shelf(point).push({ ...inventory, created: daysAgo(age), finished: daysAgo(age - 0.05) });
  }
}

const start =
  (shelf: Shelf) =>
  ({ state, point }: Call<unknown>) => {
    if (shelf(point).some(({ finished }) => !finished)) refuse(400, 'Инвентаризация уже начата');
    shelf(point).unshift(newInventory(state, point));
    return {};
  };

const commonRoutes = (prefix: string, shelf: Shelf) => [
  route(`GET base /api/v2/${prefix}/list`, ({ point }) => ({ inventories: shelf(point).map(recordOf) })),
  route(`GET base /api/v2/${prefix}/{id}/view`, ({ point, params }) => viewOf(byId(shelf(point), params.id))),

  route<{ search_base64: string }>(`POST base /api/v2/${prefix}/scan`, ({ state, point, body }) => {
    const { id, items } = openOne(shelf(point));
    const code = Number(goodsNumber(Buffer.from(body.search_base64, 'base64').toString().trim()));
    const listed = items.find(({ shk_code }) => shk_code === code);
    // A repeated scan changes nothing: 0 becomes found, while an item added as `foundOther` keeps
    // that status.
    if (listed) return { data: Object.assign(listed, { status: listed.status || STATUS.found }) };

    const goods = [...point.goods.values()].find(({ shk_code }) => shk_code === code) ?? refuse(404, 'Товар не найден');
    // At the point but not on the list, as when it was not in a cell at the start. Once added it
    // is found as listed, so another scan makes no second entry.
    const data = { ...itemOf(nextId(state), id, goods), status: STATUS.foundOther };
    items.push(data);
    return { data };
  }),
];

export const inventories = [
  ...commonRoutes('inventory', inventoriesOf),
  route('POST base /api/v2/inventory/create', start(inventoriesOf)),
  route('POST base /api/v2/inventory/finish', ({ point }) => {
    // Closes only when nothing is left unscanned. Until then the call sets the deadline, and `??=`
    // keeps the first one however often it is repeated.
    const inventory = openOne(inventoriesOf(point));
    // A second short of a day, so that the countdown reads the same however fast the answer travels.
    if (inventory.items.some(({ status }) => status === STATUS.notScanned)) inventory.last_check_date ??= daysAgo(-1 + 1 / 86_400);
    else inventory.finished = daysAgo(0);
    return viewOf(inventory);
  }),

  ...commonRoutes('special-inventory', auditsOf),
  route('POST base /api/v2/goods/special-inventory/start', start(auditsOf)),
  route('POST base /api/v2/goods/special-inventory/finish', ({ point }) => {
    // Unlike an inventory, an audit closes even with goods unscanned; they appear in the workbook
    // as "Нет".
    const audit = openOne(auditsOf(point));
    audit.finished = daysAgo(0);
    const rows = audit.items.map((item) => [item.shk_code, item.name, item.cell, item.status ? 'Да' : 'Нет', MARKS[item.good_type] ?? '']);
    return { file: workbook([['ШК', 'Наименование', 'Ячейка', 'Найден', 'Отметка'], ...rows]).toString('base64') };
  }),
  route<{ good_type: number }>('POST base /api/v2/special-inventory/{id}/{goodsId}/update', ({ point, params, body }) => {
    // The path carries the id of the goods, not that of the audit's item.
    const item = byId(auditsOf(point), params.id).items.find(({ goods_id }) => goods_id === Number(params.goodsId));
    if (!MARKS[body.good_type]) refuse(400, 'Неизвестная отметка');
    Object.assign(item ?? refuse(404, 'Товар не найден'), { mark: true, good_type: body.good_type });
    return {};
  }),
];
