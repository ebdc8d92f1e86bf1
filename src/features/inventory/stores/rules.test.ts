import { CellBoxType } from '@/stores/enums';
import { canBeDisputed, dateOfEntry, getRespOf, getRingColor, sortByKind } from './hangingRules';
import { countdownText, dayText } from './inventoryRules';

const { hold, add, expired, expiring, notAccepted } = CellBoxType;

test.each([
  ['2024-03-05T13:30:30Z', 'осталось: 01ч. 30м.'],
  ['2024-03-06T13:05:00Z', 'осталось: 25ч. 05м.'],
  ['2024-03-05T12:00:00Z', 'осталось: 00ч. 00м.'],
  ['2024-03-05T11:59:59.999Z', 'Удержано'],
  ['2024-03-05T17:00:00+03:00', 'осталось: 02ч. 00м.'],
  ['2024-03-05T14:00:00.123456', 'осталось: 02ч. 00м.'],
  ['2024-03-05 14:00:00', 'осталось: 02ч. 00м.'],
  ['soon', undefined],
  [null, undefined],
])('at noon UTC the deadline %s reads %s', (deadline, text) => {
  expect(countdownText(deadline, Date.UTC(2024, 2, 5, 12))).toBe(text);
});

test('a missing time is no day, and one without a zone is in UTC', () => {
  expect([undefined, null, 'soon', '2024-03-05T12:00:00Z'].map(dayText)).toEqual(['', '', '', '05.03.2024']);
  for (const time of ['2024-03-05T23:59:00', '2024-03-05T00:01:00']) expect(dayText(time)).toBe(dayText(`${time}Z`));
});

test.each([
  [0, 0, 0, 0, 'gray'],
  [2, 5, 1, 7, 'red'],
  [0, 3, 1, 7, 'yellow'],
  [0, 0, 4, 7, 'blue'],
  [0, 0, 0, 7, 'green'],
  [-1, 3, 0, 0, 'gray'],
  [Number.NaN, 3, 0, 0, 'gray'],
])('%d held, %d to be held, %d not accepted and %d paid back make a %s ring', (a, b, c, d, color) => {
  expect(getRingColor(a, b, c, d)).toBe(color);
});

test('entries go by kind, and within a kind as they came', () => {
  const entries = [hold, add, notAccepted, expired, add, expiring].map((type, id) => ({ type, id }));
  expect(sortByKind(entries).map(({ id }) => id)).toEqual([3, 1, 4, 0, 2, 5]);
  expect(entries[0]?.id).toBe(0);
});

test.each([
  [hold, 'held', false],
  [expired, 'due', true],
  [add, 'paid', false],
  [notAccepted, 'paid', true],
  [expiring, 'paid', false],
])('an entry of kind %s shows the date "%s"; disputable: %s', (type, date, disputable) => {
  expect(dateOfEntry({ id: 1, type, scannedCode: '', currency: '', holdDate: 'held', onHoldDate: 'due', addDate: 'paid' })).toBe(date);
  expect([canBeDisputed({ type, shk: 5 }), canBeDisputed({ type, shk: 0 })]).toEqual([disputable, false]);
});

test('an employee is named by the parts of the name that exist', () => {
  const names = [{ lastName: 'Ершов', firstName: 'Денис', middleName: 'Олегович' }, { lastName: 'Ершов' }, undefined];
  expect(names.map(getRespOf)).toEqual(['Ершов Д. О.', 'Ершов', '']);
});
