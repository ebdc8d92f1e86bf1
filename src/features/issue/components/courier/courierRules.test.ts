import { priceText, visibleDots } from './courierRules';

test.each([
  [{ price: 0, price_ru: 1250, currency_id: 643 }, '1250 ₽'],
  [{ price: 899.5, price_ru: 1250, currency_id: 398 }, '899.5 ₸'],
  [{}, '0 ₽'],
])('the price of %j', (product, text) => expect(priceText(product)).toBe(text));

test.each([
  [1, 0, ''],
  [3, 2, '0 1 2'],
  [12, 4, '0 1 2 3 4 (5)'],
  [12, 6, '(4) 5 6 7 8 9 (10)'],
  [12, 10, '(9) 10 11'],
])('the dots of %i photos on page %i', (count, page, drawn) => {
  const dots = visibleDots(count, page).map(({ index, small }) => (small ? `(${index})` : index));
  expect(dots.join(' ')).toBe(drawn);
});
