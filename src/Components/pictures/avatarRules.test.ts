import { addressLetters, generateColor } from './avatarRules';

test.each([
  ['abc', '#627801'],
  ['', '#000000'],
  ['hello world', '#c4e2ef'],
])('the colour of "%s" is %s', (text, color) => expect(generateColor(text)).toBe(color));

test.each([
  ['Тверь', 'ТВ'],
  ['ул. Мира 5', 'М5'],
  ['Тверь, Мира', 'ТМ'],
  ['г. Тверь, улица Мира, 5', 'ТВ'],
  ['Улица Мира 5', 'М5'],
  ['улица Мира 5', '5'],
  ['А', 'А'],
  ['   ', ''],
])('the letters of "%s" are "%s"', (address, letters) => expect(addressLetters(address)).toBe(letters));
