import { chooseCell, otherCellOffer } from './cellChoice';

/** One list of cells for each buyer. */
const groups = (buyers: number[][]) => buyers.map((cells) => ({ goods: cells.map((cell) => ({ cell })) }));

// biome-ignore format: one case a line
test.each<[string, number[][], number[], number | undefined, number[]]>([
  ['three items come before two', [[5, 5], [9, 9, 9]], [], 9, []],
  ['two come before one', [[1], [5, 5], [6, 6]], [], 5, []],
  ['one comes before four', [[1, 1, 1, 1], [2]], [], 2, []],
  ['the smaller of the large orders comes first', [[1, 1, 1, 1, 1, 1], [2, 2, 2, 2, 2]], [], 2, []],
  ['a used cell is passed over', [[5, 5], [9, 9, 9]], [9], 5, []],
  ['a spread order spoils its cell for every buyer', [[2, 4, 2], [2, 2], [7]], [], 7, [2]],
  ['only spread orders leave nothing', [[1, 2], [3, 4]], [], undefined, [1, 3]],
  ['no goods leave nothing', [], [], undefined, []],
])('%s', (_, buyers, excluded, cell, defective) => {
  const choice = chooseCell(groups(buyers), excluded);
  expect([choice.goods?.[0]?.cell, choice.defective]).toEqual([cell, defective]);
});

test('thousands of spread orders do not hide the one that fits', () => {
  const spread = Array.from({ length: 7000 }, (_, index) => [index + 1, 0]);
  expect(chooseCell(groups([...spread, [9000]]), []).goods).toEqual([{ cell: 9000 }]);
});

test('four cells are offered, or as many as there are buyers', () => {
  expect([otherCellOffer(3, 9), otherCellOffer(4, 9), otherCellOffer(2, 2)]).toMatchObject([
    { exhausted: false, changesLeft: 1 },
    { exhausted: true, noCells: false },
    { exhausted: true, noCells: true },
  ]);
});
