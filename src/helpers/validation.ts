import { pluralText } from './format';
import { showModal } from './messages';

/** One rule of a form row: the row shows `error` while `invalid` is set. */
export type ErrorDescriptor = { invalid: boolean; error: string };

type FieldValue = string | null | undefined;

/** The messages of the rules that failed, each written as `isWrong && 'message'`. */
export const messagesOf = (...rules: (string | false | undefined)[]) => rules.filter((rule): rule is string => Boolean(rule));

/** The text of an alert that lists what is wrong with a form. */
export const numberedList = (errors: readonly string[]) => errors.map((error, index) => `${index + 1}. ${error}`).join(' \n\n');

export class ValidateFormService {
  /** Despite its name, true means that there are none. Otherwise one alert shows them all. */
  hasErrors(errors: readonly string[], context: string): boolean {
    if (errors.length === 0) return true;
    showModal(`${pluralText(errors.length, 'Ошибк', 'а', 'и')} ${context}`, errors.length === 1 ? errors[0] : numberedList(errors));
    return false;
  }
}

const textRule = (value: FieldValue, fails: (text: string) => boolean, error: string): ErrorDescriptor[] => [
  { invalid: typeof value === 'string' && fails(value), error },
];

export const getRequiredError = (value: FieldValue) => textRule(value, (text) => !text.trim(), 'Поле не может быть пустым');

export const getLengthError = (value: FieldValue, length: number, unit = 'символов') =>
  textRule(value, (text) => text.length !== length, `Поле должно содержать ${length} ${unit}`);

export const getMinLengthError = (value: FieldValue, length: number, unit = 'символов') =>
  textRule(value, (text) => text.length < length, `Поле должно содержать как минимум ${length} ${unit}`);

export const getMaxLengthError = (value: FieldValue, length: number, unit = 'символов') =>
  textRule(value, (text) => text.length > length, `Поле должно содержать не больше ${length} ${unit}`);

/** True when the rule fails. The range from "," to "_" holds the capitals, the digits and the marks of company names. */
export const regExpOnlyLatin = (value: FieldValue): boolean => typeof value === 'string' && !/^[a-z\s,-_]+$/.test(value);

export const getOnlyLatinCharError = (value: FieldValue) => textRule(value, regExpOnlyLatin, 'Поле должно быть указано на латинице');

function snilsControlNumber(snils: string): number {
  const sum = [...snils.slice(0, 9)].reduce((total, digit, index) => total + Number(digit) * (9 - index), 0);
  return (sum % 101) % 100;
}

export function getSnilsError(value: FieldValue): string | undefined {
  if (!value) return 'Не заполнено поле СНИЛС';
  if (/\D/.test(value)) return 'СНИЛС может состоять только из цифр';
  if (value.length !== 11) return 'СНИЛС может состоять только из 11 цифр';
  if (Number(value) === 0 || snilsControlNumber(value) !== Number(value.slice(9)))
    return 'Неверное значение СНИЛС. Убедитесь, что указанное значение совпадает со значением в документе';
  return undefined;
}
