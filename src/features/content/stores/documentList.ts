import type { SignedOfferRecord } from '@/api/requests/offer.types';
import { Country } from '@/helpers/countries';
import { getDate } from '@/helpers/dates';
import { hostUrl, operatorLegalName } from '@/platform/settings';

type OfferPages = { userOffer: string; tariffs: string; application: string };

const WITH_OWN_DOCUMENTS: (Country | undefined)[] = [Country.kz, Country.by, Country.uz, Country.kg, Country.ge, Country.tj];

/** The documents that apply in a country. Any country without a list of its own has the Russian one. */
export function documentList(country: Country | undefined, { userOffer, tariffs, application }: OfferPages) {
  const page = (name: string, path: string) => ({ name, url: `${hostUrl('main')}/docs/${path}` });
  return [
    { name: 'Оферта об оказании услуг ПВЗ', url: userOffer },
    { name: 'Тарифы', url: tariffs },
    ...(WITH_OWN_DOCUMENTS.includes(country)
      ? [page('Правила расчета премии за обработку товаров', 'kz/motivation.html'), page('Приложения к договору', 'kz/acts.html')]
      : [{ name: 'Правила оказания услуг в ПВЗ', url: application }]),
    page('Требования к партнёрскому пункту выдачи заказа Orvellamark', 'requirements/addOffice.html'),
    page(`Политика в отношении обработки персональных данных работников и контрагентов ${operatorLegalName}`, 'terms/index.html'),
  ];
}

export function versionDate({ application, tariffs, userOffer }: SignedOfferRecord) {
  const created = application?.created || tariffs?.created || userOffer?.created;
  return created ? getDate(created, false) : '';
}
