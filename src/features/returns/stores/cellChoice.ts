type InCell = { cell: number };
/** The goods of one buyer. */
type Group<Item extends InCell> = { goods: readonly Item[] };

/** Three items prove presence and are quick to scan; after them come smaller orders, then larger ones. */
const PREFERRED_SIZES = [3, 2, 1];
const MAX_CELLS = 4;

export const cellOf = (goods: readonly InCell[]) => goods[0]?.cell ?? 0;

const rankOf = ({ goods: { length } }: Group<InCell>) => (PREFERRED_SIZES.includes(length) ? PREFERRED_SIZES.indexOf(length) : length);

/** The goods for the device check, if any fit, and the cells that were found unfit on the way: their buyer has goods elsewhere too. */
export function chooseCell<Item extends InCell>(groups: readonly Group<Item>[], excludedCells: readonly number[]) {
  const excluded = new Set(excludedCells);
  const defective: number[] = [];
  for (const { goods } of [...groups].sort((a, b) => rankOf(a) - rankOf(b))) {
    const cell = cellOf(goods);
    if (excluded.has(cell)) continue;
    if (goods.every((item) => item.cell === cell)) return { goods, defective };
    excluded.add(cell);
    defective.push(cell);
  }
  return { goods: undefined, defective };
}

/** What the button for another cell offers. The first cell counts as used. */
export function otherCellOffer(usedCells: number, buyers: number) {
  const noCells = usedCells === buyers;
  return { noCells, exhausted: noCells || usedCells >= MAX_CELLS, changesLeft: MAX_CELLS - usedCells };
}
