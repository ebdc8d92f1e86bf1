import { NO_VALUE } from '@/helpers/format';
import { bankDetails } from '@/platform/settings';

/** The values in the settings stand in the same order. */
const ROW_NAMES: Partial<Record<string, string[]>> = {
  RU: ['Р/С:', 'Получатель:', 'ИНН получателя:', 'КПП:', 'Кор. счет:', 'Банк:', 'БИК:'],
  KZ: ['Р/С:', 'Получатель:', 'БИН получателя:', 'SWIFT:', 'Кбе получателя:', 'КНП:'],
  BY: ['Р/С:', 'Получатель:', 'УНП получателя:', 'Код банка:'],
  KG: ['Р/С:', 'Получатель:', 'ИНН получателя:', 'Код банка:', 'Код платежа:'],
  AM: ['Р/С:', 'Получатель:'],
  UZ: ['Номер счёта:', 'Организация:', 'Банк:'],
};

/** The contract's date and the payer's tax number, from a text such as "ST00012|Name=…|Purpose=…". */
export function readPurpose(qrPayment: string) {
  const pairs = qrPayment.split('|').map((pair) => pair.split('='));
  const purpose = pairs.findLast(([key, value]) => key === 'Purpose' && value !== undefined)?.[1] ?? '';
  return { date: /\d{4}-\d{2}-\d{2}/.exec(purpose)?.[0] ?? '', inn: / (\d{10,12}) /.exec(purpose)?.[1] ?? '' };
}

/** Nothing for a country in which the operator has no account. */
export function getRequisites(country: string, date: string, inn: string) {
  const values = bankDetails()[country]?.split('|');
  return ROW_NAMES[country]
    ?.map((name, place) => ({ name, value: values?.[place]?.trim() || NO_VALUE }))
    .concat({ name: 'Назначение платежа:', value: `Возмещение убытков RAROVER по договору оферты б/н от ${date} ИНН ${inn}` });
}
