import { axisRule, valueRange } from './chartRules';

const series = (...lists: number[][]) => lists.map((data) => ({ data }));

test.each([
  [[[0, 9_999_999]], '1 234 567', 5],
  [[[0, 10_000_000]], '1234567', 0],
  [[[-50, -1]], '1234567', 0],
  [[[1], [10_000_000]], '1234567', 5],
])('the axis of %j writes %s at offset %d', (lists, label, offset) => {
  const rule = axisRule(series(...lists), 5);
  expect([rule.format(1_234_567.89), rule.offset]).toEqual([label, offset]);
});

test('the axis of a rating keeps its fractions', () => {
  expect([4.8, 5].map(axisRule(series([4.8, 4.93], [4.85], [5]), 1).format)).toEqual(['4,80', '5']);
});

test.each([
  [
    [3, Number.NaN, 5],
    [3, 5],
  ],
  [
    [4, 4],
    [0, 4],
  ],
  [[-4], [-4, 0]],
  [[0], [0, 1]],
  [[], [0, 1]],
])('the plot of %j has a height', (data, range) => expect(valueRange(series(data))).toEqual(range));
