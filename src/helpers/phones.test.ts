import { autorun } from 'mobx';
import { AppCountryPhoneViewModel } from './AppCountryPhoneViewModel';
import { countries } from './countries';
import { getPhoneWithoutPrefix, masks, phonePipe, snilsPipe, storedSnilsText } from './phones';

test.each([
  ['RU', 79001234567, '+7 (900) 123-45-67', '+7 (***) ***-45-67'],
  ['KZ', 77001234567, '+7 (700) 123-45-67', '+7 (***) ***-45-67'],
  ['BY', 375291234567, '+375 (29) 123-45-67', '+375 (**) ***-45-67'],
  ['UZ', 998901234567, '+998 90 123 4567', '+998 ** *** 4567'],
  ['AM', 37491123456, '+374 91 12 3456', '+374 ** ** 3456'],
  ['KG', 996555123456, '+996 555 123456', '+996 *** 123456'],
  ['GE', 995555123456, '+995 (555) 12 34 56', '+995 (***) ** 34 56'],
  ['TJ', 992901234567, '+992 90 123 45 67', '+992 ** *** 45 67'],
  ['KG', 79001234567, '79001234567', '79001234567'],
  ['RU', '+7900123456', '+7900123456', '+7900123456'],
  ['US', 19001234567, '19001234567', '19001234567'],
  ['RU', undefined, '', ''],
])('%s %s is shown as %s, hidden as %s', (country, phone, full, hidden) => {
  expect([phonePipe(phone, country), phonePipe(phone, country, true)]).toEqual([full, hidden]);
});

test('the dial code is cut by its length', () => {
  expect(getPhoneWithoutPrefix('AM', 37491123456)).toBe('91123456');
  expect(getPhoneWithoutPrefix('US', 123)).toBe('123');
  expect(getPhoneWithoutPrefix('RU', 0)).toBe('');
});

test('only a whole SNILS is formatted', () => {
  expect([11223344595, '1122334459'].map(snilsPipe)).toEqual(['112-233-445 95', '1122334459']);
});

test.each(countries)('$label: choosing it clears the number, and just a filled mask is valid', (entry) => {
  const model = new AppCountryPhoneViewModel();
  const { setPhone, setSelectedCountry } = model;
  const validity: boolean[] = [];
  const stop = autorun(() => validity.push(model.isValidPhone));
  setPhone('123');
  setSelectedCountry(entry);
  expect(model.fullPhone).toBe(Number(entry.value));
  setPhone(masks[entry.country]);
  setPhone(model.phone.slice(1));
  stop();
  expect(validity).toEqual([false, true, false]);
});

test('a stored SNILS gets its leading zeros back', () => {
  expect([123456789, 11223344595, '00123456789', 0, undefined].map(storedSnilsText)).toEqual([
    '00123456789',
    '11223344595',
    '00123456789',
    '',
    '',
  ]);
});
