import { remUnit } from './remUnit';

test('the unit steps up above 360, above 400 and at 600 points', () => {
  expect([360, 361, 400, 401, 599, 600].map(remUnit)).toEqual([9, 10, 10, 11, 11, 12]);
});
