import { durationOfDay, fromKopecks, getActualUrls, STATISTIC_SUMS, toBase64, withUpdateFields } from './wire';

test('update_fields keep the order of the body, count null and end with "metadata"', () => {
  expect(withUpdateFields({ courier_way: 'со двора', area: undefined, description: null }).update_fields).toEqual([
    'courier_way',
    'description',
    'metadata',
  ]);
});

test('a null sum becomes absent and a missing one 0', () => {
  expect(fromKopecks({ id: 700, bonus: 12345, fine: null }, STATISTIC_SUMS)).toStrictEqual({
    id: 700,
    bonus: 123.45,
    cost: 0,
    goodsCost: 0,
    price: 0,
  });
});

test('a code typed under the Russian layout is encoded as UTF-8', () => {
  expect(toBase64('*Щл+1')).toBe(Buffer.from('*Щл+1').toString('base64'));
});

test('videos and documents are never public, and documents alone are not sent', () => {
  const document = { url: 'd', type: 'leaseDocument', isPublic: true };
  expect(JSON.parse(getActualUrls([{ url: 'p', isPublic: true }], [{ url: 'v' }], [document]) ?? '')).toEqual([
    { url: 'p', isPublic: true },
    { url: 'v', isPublic: false, type: 'video' },
    { ...document, isPublic: false },
  ]);
  expect(getActualUrls(undefined, undefined, [document])).toBeUndefined();
  expect(getActualUrls([])).toBe('[]');
});

test('a duration has no leading zeros', () => expect(durationOfDay(new Date(2025, 0, 1, 9, 5))).toBe('9h5m'));
