export const Country = { ru: 'RU', kz: 'KZ', am: 'AM', by: 'BY', uz: 'UZ', kg: 'KG', ge: 'GE', tj: 'TJ' } as const;
export type Country = (typeof Country)[keyof typeof Country];

/** `value` is the dial code. Russia and Kazakhstan share theirs, so only `country` identifies an entry. */
export type CountryEntry = { label: string; value: string; country: Country };

export const defaultCountry: CountryEntry = { label: 'Россия', value: '7', country: Country.ru };

export const countries: readonly CountryEntry[] = [
  defaultCountry,
  { label: 'Казахстан', value: '7', country: Country.kz },
  { label: 'Армения', value: '374', country: Country.am },
  { label: 'Беларусь', value: '375', country: Country.by },
  { label: 'Узбекистан', value: '998', country: Country.uz },
  { label: 'Кыргызстан', value: '996', country: Country.kg },
  { label: 'Грузия', value: '995', country: Country.ge },
  { label: 'Таджикистан', value: '992', country: Country.tj },
];

/** The countries in which a company can be registered. */
export const countriesOld: readonly CountryEntry[] = countries.slice(0, 6);

export const findCountry = (code: string | null | undefined): CountryEntry | undefined => countries.find(({ country }) => country === code);
