import { shownAlerts } from '@/platform/alert.node';
import * as rules from './validation';

test('one alert shows all errors, numbered when there are several', () => {
  const form = new rules.ValidateFormService();
  expect([[], ['А'], ['А', 'Б']].map((errors) => form.hasErrors(errors, 'заполнения формы'))).toEqual([true, false, false]);
  expect(shownAlerts).toMatchObject([
    { title: 'Ошибка заполнения формы', message: 'А', buttons: [{ text: 'Ок' }], options: { cancelable: false } },
    { title: 'Ошибки заполнения формы', message: '1. А \n\n2. Б' },
  ]);
});

test.each<[string, (value?: string) => rules.ErrorDescriptor[], string[], string[]]>([
  ['Поле не может быть пустым', rules.getRequiredError, ['а'], ['', '   ']],
  ['Поле должно содержать 2 символов', (value) => rules.getLengthError(value, 2), ['12'], ['1', '123']],
  ['Поле должно содержать как минимум 2 символа', (value) => rules.getMinLengthError(value, 2, 'символа'), ['12'], ['', '1']],
  ['Поле должно содержать не больше 2 символов', (value) => rules.getMaxLengthError(value, 2), ['12'], ['123']],
  ['Поле должно быть указано на латинице', rules.getOnlyLatinCharError, ['Ani_Co-op, Ltd. 24/7'], ['', 'Аni', 'A&B']],
])('%s', (error, rule, good, bad) => {
  for (const value of [...good, undefined]) expect(rule(value)).toEqual([{ invalid: false, error }]);
  for (const value of bad) expect(rule(value)).toEqual([{ invalid: true, error }]);
});

test.each([
  ['11223344595', 95],
  ['92000000300', 100],
  ['92000000400', 101],
  ['98000000549', 150],
  ['99610000000', 201],
])('the SNILS %s with the weighted sum %d is valid', (snils) => {
  expect(rules.getSnilsError(snils)).toBeUndefined();
});

test.each([
  [undefined, 'Не заполнено поле СНИЛС'],
  ['112-233-445 95', 'только из цифр'],
  ['1122334459', 'только из 11 цифр'],
  ['00000000000', 'Неверное значение СНИЛС'],
  ['11223344596', 'Неверное значение СНИЛС'],
])('the SNILS %s is refused: %s', (snils, text) => {
  expect(rules.getSnilsError(snils)).toContain(text);
});
