import type { CompanyRecord } from '@/api/requests/account.types';
import { Country } from '@/helpers/countries';

/** What each country calls its tax id. */
export const countryInnValue: Partial<Record<string, string>> = {
  [Country.ru]: 'ИНН',
  [Country.am]: 'ИНН',
  [Country.uz]: 'ИНН',
  [Country.kg]: 'ИНН',
  [Country.kz]: 'РНН',
  [Country.by]: 'УНП',
};

export function companyTitle({ orgName, orgType, country, name }: CompanyRecord): string {
  if (orgName) return orgName;
  const form = orgType === 'ORG_IP' ? 'ИП' : country === Country.kz ? 'ТОО' : 'ООО';
  return `${form} ${name ?? ''}`;
}

export const companyTaxId = ({ country, inn }: CompanyRecord) => (inn ? `${countryInnValue[country ?? ''] ?? ''} ${inn}`.trim() : '');
