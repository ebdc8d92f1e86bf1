import { isTransferBoxBarcode, isValidBarcode } from './codeRules';
import { fullDecodeBarcode, parseTransportBoxID } from './decodeBarcode';

const marking = `01${'4'.repeat(16)}`.padEnd(120, 'x');

const kinds: [kind: 'box' | 'goods' | 'refused', codes: (string | undefined)[]][] = [
  ['box', ['TRBX123', '1:2:3:4', '1::2:', 'x;y;z;w', 'dddddddddd']],
  ['goods', ['!a', '*1', 'SAFP123', '#zi;1;2;3', '$Sf:1:2:3', '$Sf0012345', marking, marking.slice(0, 101)]],
  ['refused', [undefined, '', '!', '!\na', 'aTRBX1', 'a:b:c', 'a:b\n:c:', 'x;y;z;', '1234567890', '$Sf', '$Sf1', '$Sf12 345']],
  ['refused', [marking.slice(0, 100), `${marking.slice(0, 100)}  `, `\n${marking}`]],
];

test.each(kinds.flatMap(([kind, codes]) => codes.map((code) => [code, kind])))('%j: %s', (code, kind) => {
  expect([isValidBarcode(code), isTransferBoxBarcode(code)]).toEqual([kind !== 'refused', kind === 'box']);
});

test.each([
  ['!MJAB', '777'],
  ['!MJ-AB', '777'],
  ['!MJkx', '777'],
  ['!HAC', '7'],
  ['!D////7AB', '-5'],
  ['!//8AAAMJAB', '777'],
  ['*isC', '555'],
  ['#isC', '555'],
  ['*123', '861'],
  ['*//////////', String(2 ** 52 - 1)],
  ['SAFP1', '83'],
  ['TRBX', '272'],
  ['12345', '12345'],
  ['1ABC', '1ABC'],
  [' -7', ' -7'],
  ['!AAAAAAAAAAAAB', '!AAAAAAAAAAAAB'],
  ['TRBX123456789', '123456789'],
  ['xxSAFP12345678TRBX', 'xx12345678TRBX'],
  ['!', undefined],
  ['AB', undefined],
  ['*A', undefined],
  ['', undefined],
])('the goods code %j is searched as %j', (code, search) => expect(fullDecodeBarcode(code)).toBe(search));

test.each([
  ['TRBX123', 123],
  ['a:b:777:c', 777],
  ['x;888;y', 888],
  ['1;2;3:4', null],
  ['12abc', 12],
  ['TRBX0', null],
  ['abc', null],
  ['1:2', null],
])('the box code %j has the number %j', (code, id) => expect(parseTransportBoxID(code)).toBe(id));
