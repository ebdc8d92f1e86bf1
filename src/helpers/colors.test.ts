import { hexToRgb } from './colors';

test.each([
  ['#0a0B0c', { r: 10, g: 11, b: 12 }],
  ['f80', { r: 255, g: 136, b: 0 }],
  ['white', null],
  ['#ffff', null],
  ['#fffffff', null],
])('hexToRgb of %s', (text, rgb) => expect(hexToRgb(text)).toEqual(rgb));
