import { indentJson } from './indentJson';
import { KEPT_LENGTH, maskBody, maskHeaders } from './masks';

const ADDRESS = 'http://one/api/v2/user';

test('the headers that carry a token are hidden, however they are written', () =>
  expect(maskHeaders({ 'X-Token': 'a', 'x-elock-token': 'b', Authorization: 'c', 'X-App-Type': 'mobile' })).toEqual([
    'X-Token: ***',
    'x-elock-token: ***',
    'Authorization: ***',
    'X-App-Type: mobile',
  ]));

test.each([
  ['{"token":"a","code":123456,"shk_code":7}', '{"token":"***","code":"***","shk_code":7}'],
  ['{"data":[{"camera":{"password" : "a\\"b"}}]}', '{"data":[{"camera":{"password" : "***"}}]}'],
  ['{"token":{"value":["a, b", {}]},"id":1}', '{"token":"***","id":1}'],
  [JSON.stringify({ access: '{"password":"a\\"b","id":1}' }), JSON.stringify({ access: '{"password":"***","id":1}' })],
  ['{"psk":"a\\\\","password":"b, c","id":1}', '{"psk":"***","password":"***","id":1}'],
  ['{"id":1,"token":"broken', '{"id":1,"token":"***"'],
  ['{"ssid":"a","psk":48151623}', '{"ssid":"a","psk":"***"}'],
  ['{"buyer_code":12345,"data":[{"code_hash":"a"}]}', '{"buyer_code":"***","data":[{"code_hash":"***"}]}'],
  ['{"phone":79991234567,"new_owner_phone_number":7,"country":"RU"}', '{"phone":"***","new_owner_phone_number":"***","country":"RU"}'],
  ['{"passport":"4510","passport_urls":["a","b"],"snils":1,"bik":2}', '{"passport":"***","passport_urls":"***","snils":"***","bik":2}'],
  [
    '{"pay_account":"4","device_token":"a","hash":"b","chunk":"data:"}',
    '{"pay_account":"***","device_token":"***","hash":"***","chunk":"***"}',
  ],
  ['<html>', '<html>'],
  [undefined, ''],
  [new Uint8Array(3), '[не текст]'],
])('the body %s is kept as %s', (body, kept) => expect(maskBody(body, ADDRESS)).toBe(kept));

test('a long body keeps its beginning, and no piece of a secret wherever the cut falls', () => {
  for (let before = KEPT_LENGTH - 40; before < KEPT_LENGTH; before++) {
    const kept = maskBody(JSON.stringify({ a: 'x'.repeat(before), token: 'SECRET', rest: 'y'.repeat(50_000) }), ADDRESS);
    expect([kept.length <= KEPT_LENGTH + 10, kept.at(-1), kept.includes('S')]).toEqual([true, '…', false]);
  }
});

test('whole and cut JSON is laid out alike', () => {
  const record = { a: [1, { 'b,': 'c: {"d"} ' }], e: [], f: {} };
  expect(indentJson(JSON.stringify(record))).toBe(JSON.stringify(record, null, 2));
  expect(indentJson('{"a":["b, c…')).toBe('{\n  "a": [\n    "b, c…');
});
