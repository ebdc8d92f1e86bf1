import { masks, masksForFullPhone } from '@/helpers/phones';
import { applyMask } from './applyMask';

const TELEGRAM = `@${'*'.repeat(33)}`;

test.each([
  ['99.99.9999', '01022024', '01.02.2024'],
  ['99.99.9999', '010220245', '01.02.2024'],
  ['99.99.9999', '01', '01'],
  ['99.99.9999', '01/02/2024', '01.02.2024'],
  ['999-999-999 99', '12345678901', '123-456-789 01'],
  ['9999', '1a2б3', '123'],
  [TELEGRAM, 'ivan_9', '@ivan_9'],
  [TELEGRAM, 'a'.repeat(40), `@${'a'.repeat(33)}`],
  [masks.RU, '', ''],
  [masks.RU, 'x', ''],
  [masks.RU, '9', '(9'],
  [masks.RU, '(91) 345-67-89', '(913) 456-78-9'],
  [masksForFullPhone.RU, '79123456789', '+7 (912) 345-67-89'],
  [masksForFullPhone.KG, '996655123456', '+996 655 123456'],
  [masksForFullPhone.GE, '995555123456', '+995 (555) 12 34 56'],
  [masksForFullPhone.TJ, '992221234567', '+992 22 123 45 67'],
])('%s shows "%s" as "%s": pasted, typed key by key, or formatted again', (mask, text, shown) => {
  expect(applyMask(mask, text)).toBe(shown);
  expect([...text].reduce((field, key) => applyMask(mask, field + key), '')).toBe(shown);
  expect(applyMask(mask, shown)).toBe(shown);
});

test.each([
  [masks.RU, '(912) 345-67-89'],
  [masksForFullPhone.GE, '+995 (555) 12 34 56'],
  [TELEGRAM, '@ivan'],
])('deleting never gets stuck at a fixed character of %s', (mask, full) => {
  for (let length = full.length - 1; length >= 0; length--) {
    expect(applyMask(mask, full.slice(0, length)).length).toBeLessThanOrEqual(length);
  }
});
