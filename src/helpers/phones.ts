import { Country, findCountry } from './countries';

type Digits = string | number | null | undefined;

/** The national number; "9" is the place of a digit. */
export const masks: Record<Country, string> = {
  RU: '(999) 999-99-99',
  KZ: '(999) 999-99-99',
  AM: '99 999999',
  BY: '(99) 999-99-99',
  UZ: '99 999 9999',
  KG: '999 999999',
  GE: '(999) 99 99 99',
  TJ: '99 999 99 99',
};

export const masksForFullPhone: Record<Country, string> = {
  RU: `+9 ${masks.RU}`,
  KZ: `+9 ${masks.KZ}`,
  AM: `+999 ${masks.AM}`,
  BY: `+999 ${masks.BY}`,
  UZ: `+999 ${masks.UZ}`,
  KG: `+996 ${masks.KG}`,
  GE: `+995 ${masks.GE}`,
  TJ: `+992 ${masks.TJ}`,
};

/** Dial code and number together. */
export const phonesValidLength: Record<Country, number> = { RU: 11, KZ: 11, AM: 11, BY: 12, UZ: 12, KG: 12, GE: 12, TJ: 12 };

/** "#" is a digit that is always shown, "*" one that can be hidden. */
const PHONE_LAYOUTS: Record<Country, string> = {
  RU: '+# (***) ***-##-##',
  KZ: '+# (***) ***-##-##',
  AM: '+### ** ** ####',
  BY: '+### (**) ***-##-##',
  UZ: '+### ** *** ####',
  KG: '+### *** ######',
  GE: '+### (***) ** ## ##',
  TJ: '+### ** *** ## ##',
};

export function getPhoneWithoutPrefix(countryCode: string | null | undefined, phone: Digits): string {
  return phone ? String(phone).slice(findCountry(countryCode)?.value.length ?? 0) : '';
}

/** A number that does not fit its country comes back as it is, even when `hidden` is set. */
export function phonePipe(phone: Digits, country: string | null = Country.ru, hidden = false): string {
  const text = String(phone ?? '');
  const code = findCountry(country)?.country;
  if (!code || text.length !== phonesValidLength[code] || /\D/.test(text)) return text;
  let next = 0;
  return PHONE_LAYOUTS[code].replace(/[#*]/g, (place) => {
    const digit = text.charAt(next++);
    return hidden && place === '*' ? place : digit;
  });
}

export function snilsPipe(snils: Digits): string {
  return String(snils ?? '').replace(/^(\d{3})(\d{3})(\d{3})(\d{2})$/, '$1-$2-$3 $4');
}
