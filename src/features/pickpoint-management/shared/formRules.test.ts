import { hostUrl } from '@/platform/settings';
import { flashes, signedInApp, withOperator } from '@/testing/app';
import { getDescriptionError } from './description';
import { loadDocumentPreview } from './documentPreview';
import { MapPin } from './mapPin';
import { getErrorsMeta } from './workTime';
import { yApi } from './YApi';

const operator = withOperator();

test.each([
  ['Москва', 'RU', ['1 Москва: Москва, Россия']],
  ['Москва', 'BY', ['1 Москва: Гродненская область, Беларусь']],
  ['Тула, 7-я улица', 'RU', ['1 Тула: Тульская область, Россия']],
  ['Тула', 'KZ', []],
  ['Нигде', 'RU', []],
])('the cities for "%s" in %s', async (text, country, cities) => {
  const { data } = await yApi.getCitiesByCitiName(text, country);
  expect(data.map(({ id, prefix, name }) => `${id} ${prefix}: ${name}`)).toEqual(cities);
});

test('a street comes with its houses, each once; an unknown one fails', async () => {
  const found = await yApi.getStreet('Москва, 100-я улица, 12');
  expect(found.map(({ house }) => house)).toEqual(['12', '13', '11']);
  expect(found[0]).toMatchObject({ street: '100-я улица', lng: '37.61', lat: '55.75' });
  await expect(yApi.getStreet('Нигде')).rejects.toThrow('Улица не найдена');
});

test("the geocoder's key is in no failure", async () => {
  operator.next('/1.x/', { status: 403 });
  expect(JSON.stringify(await yApi.getStreet('1').catch((error) => ({ ...error, text: error.stack })))).not.toContain('apikey');
});

test('a locked pin stays in its house, whose address is looked up once', async () => {
  const owner = { latitude: 55.75, longitude: 37.61, countryCode: 'RU', blockChangeAddress: true, handleCoordsChange: jest.fn() };
  const pin = new MapPin();
  await pin.move(owner, { latitude: 55.75, longitude: 37.6105 });
  // The same number in the next street.
  await pin.move(owner, { latitude: 55.7505, longitude: 37.61 });
  await pin.move(owner, { latitude: 55.75, longitude: 37.6101236 });
  expect(owner.handleCoordsChange.mock.calls).toEqual([[55.75, 37.610124]]);
  expect([flashes.length, operator.requests('/1.x/').length]).toEqual([2, 4]);
});

test("only the operator's own address of a document gets the token", async () => {
  await signedInApp(operator);
  const path = '/api/v2/manage/orders/images/lease';
  for (const url of [`${hostUrl('main')}.evil${path}`, `${operator.url}/evil?${hostUrl('main')}${path}`])
    expect(await loadDocumentPreview(url)).toBeUndefined();
  expect(operator.requests('evil')).toEqual([]);
  expect(await loadDocumentPreview(hostUrl('main') + path)).toMatch(/^data:image/);
});

test.each([
  [` ${'а'.repeat(99)} `, /^Минимальная.*700\.$/],
  ['а'.repeat(100), /^$/],
  ['а'.repeat(700), /^$/],
  ['а'.repeat(701), /^Минимальная/],
  ['У КонкурентА', /700\.\nВ описании .* "конкурент"\.$/],
])('description %#', (text, error) => expect(getDescriptionError(text, ['', ' ', 'конкурент'])).toMatch(error));

test.each([
  ['10:00', '22:00', 12, [false, false]],
  ['10:30', '22:00', 12, [false, true]],
  ['10:00', '10:00', 0, [true, false]],
  ['10:00', '00:00', 12, [false, false]],
  ['22:00', '03:30', 6, [false, true]],
])('hours from %s to %s, at least %d', (open, close, least, invalid) =>
  expect(getErrorsMeta(open, close, least).map((rule) => rule.invalid)).toEqual(invalid),
);
