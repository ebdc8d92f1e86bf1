import { isRightPassword } from './isRightPassword';

test.each([
  ['sesame', 'sesame', true],
  ['  SeSaMe\n', 'sesame', true],
  ['ses ame', 'sesame', false],
  ['', 'sesame', false],
  ['', '', false],
  [' ', undefined, false],
])('%j against %j: %s', (typed, password, expected) => expect(isRightPassword(typed, password)).toBe(expected));
