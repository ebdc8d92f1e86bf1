import { ratingColor } from './ratingColor';

test.each([
  [1.05, '#910000'],
  [1.1, '#FE0000'],
  [2.59, '#FF9A00'],
  [4.6, '#2D9400'],
  [5, '#2D9400'],
  [5.1, '#000'],
  [0, '#000'],
  [-1, '#000'],
  [undefined, '#000'],
])('a rating of %s is drawn in %s', (rate, color) => expect(ratingColor(rate)).toBe(color));
