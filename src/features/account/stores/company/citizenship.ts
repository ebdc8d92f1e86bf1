import { countriesOld } from '@/helpers/countries';

export const Citizenship = { ru: 'RU', kz: 'KZ', am: 'AM', by: 'BY', uz: 'UZ', kg: 'KG', other: 'other' } as const;
export type CitizenshipOption = { label: string; value: string };

export const defaultCitizenship: CitizenshipOption = { label: 'Россия', value: Citizenship.ru };

export const citizenshipOptions: readonly CitizenshipOption[] = [
  ...countriesOld.map(({ label, country }) => ({ label, value: country })),
  { label: 'Другое', value: Citizenship.other },
];

export const DocumentType = { passport: 'passport', identification: 'identification' } as const;
export type DocumentType = (typeof DocumentType)[keyof typeof DocumentType];

export const documentsTypeOptions = [
  { value: DocumentType.passport, label: 'Паспорт' },
  { value: DocumentType.identification, label: 'Удостоверение личности' },
];

export const countriesWithMultipleDocuments: readonly string[] = [Citizenship.am, Citizenship.kg, Citizenship.kz, Citizenship.uz];

/** The document that an owner presents. Nothing while there is a choice and it has not been made. */
export function documentOf(citizenship: string, chosen: DocumentType | null): DocumentType | undefined {
  if (citizenship === Citizenship.other) return DocumentType.identification;
  return countriesWithMultipleDocuments.includes(citizenship) ? (chosen ?? undefined) : DocumentType.passport;
}

export const asksIdentificationNumberWithPassport = (citizenship: string) =>
  citizenship === Citizenship.by || citizenship === Citizenship.kz;
export const asksIssueDateOfIdentification = (citizenship: string) => citizenship === Citizenship.kg || citizenship === Citizenship.uz;

export const GENDER = { MALE: 'MALE', FEMALE: 'FEMALE' } as const;

export const genderOptions = [
  { value: GENDER.MALE, label: 'МУЖ.' },
  { value: GENDER.FEMALE, label: 'ЖЕН.' },
];
