import { isBuyerQr, isValidCodeLength, parseBuyerQr } from './buyerCode';

test.each([
  ['501_123_12345', ['501', '123', '12345']],
  ['123_45', ['123', '045', undefined]],
  ['123_1_2', ['123', '001', '002']],
  ['123_4567_89', ['123', '4567', '089']],
  ['a_b_c_123', ['a', '00b', '00c']],
])('%s is a buyer’s QR code', (text, [buyerId, code1, code2]) => {
  expect(isBuyerQr(text)).toBe(true);
  expect(parseBuyerQr(text)).toEqual({ buyerId, code1, code2 });
});

test.each(['123_12345_1234', '123_123456', '_123', '123', '123_12a', undefined])('%s is not', (text) =>
  expect(isBuyerQr(text)).toBe(false),
);

test('a code has three or five characters', () => {
  expect(['', '12', '123', '-11', '1234', '12345', '123456'].filter(isValidCodeLength)).toEqual(['123', '-11', '12345']);
});
