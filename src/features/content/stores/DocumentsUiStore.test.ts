import { Country } from '@/helpers/countries';
import { flashes, phones, signedInApp, until, withOperator } from '@/testing/app';
import { userByPhone } from '../../../../operator/data/build';
import { publishOffer } from '../../../../operator/data/offer';
import { DocumentsTabs } from './DocumentsUiStore';
import { documentList } from './documentList';

const operator = withOperator();

test.each([
  [Country.ru, 5, 'rules'],
  [Country.am, 5, 'rules'],
  [undefined, 5, 'rules'],
  [Country.kz, 6, '/main/docs/kz/motivation.html'],
  [Country.tj, 6, '/main/docs/kz/motivation.html'],
])('%s has %i documents, the third at %s', (country, count, third) => {
  const list = documentList(country, { userOffer: 'offer', tariffs: 'tariffs', application: 'rules' });
  expect([list.length, list[2]?.url.replace(operator.url, '')]).toEqual([count, third]);
});

test('an owner in Kazakhstan has its documents, also when the application starts without a sign-in', async () => {
  Object.assign(userByPhone(operator.state, phones.owner)?.record ?? {}, { country: Country.kz });
  expect((await signedInApp(operator, phones.owner)).documentsUiStore.documents).toHaveLength(6);
});

test('a manager, whose signature nobody checks, reaches the pages of the offer', async () => {
  const store = (await signedInApp(operator, phones.manager)).documentsUiStore;
  operator.next('/mobile/v2/offer', { status: 500 });
  expect([await store.getAddress(1), flashes]).toEqual(['', [expect.objectContaining({ message: 'Не удалось загрузить данные' })]]);
  expect(await store.getAddress(1)).toContain('tariffs');
  await store.getAddress(0);
  expect(operator.requests('/mobile/v2/offer')).toHaveLength(2);
});

test('a version shows its own documents, also when those of the one before come later', async () => {
  const store = (await signedInApp(operator, phones.owner)).documentsUiStore;
  await store.openArchive();
  operator.next('history-text', { delayMs: 200 });
  const slow = store.openVersion(0);
  await until(() => operator.requests('history-text').length > 0);
  await Promise.all([slow, store.openVersion(2)]);
  const html = expect.stringContaining('№ 24');
  expect(store.versionDocs).toEqual([
    { name: 'Тарифы', html },
    { name: 'Оферта', html },
  ]);
  expect(store.loadingDocsList).toBe(false);
});

test('the open version is restored without a load, until a tab is chosen or another takes its place', async () => {
  const { documentsUiStore: store, offerStore } = await signedInApp(operator, phones.owner);
  expect(await store.openArchive()).toBeUndefined();
  await store.openVersion(0);
  expect([await store.openArchive(), operator.requests('history-text').length]).toEqual([0, 1]);
  store.setSelectedTab(DocumentsTabs.offerHistory);
  expect(await store.openArchive()).toBeUndefined();

  await store.openVersion(0);
  await offerStore.signOfferVersion(publishOffer(operator.state));
  expect([await store.openArchive(), store.offerVersionData.length]).toEqual([undefined, 4]);
});

test('the dates of acceptance are loaded also while the archive is on its way', async () => {
  const store = (await signedInApp(operator, phones.owner)).documentsUiStore;
  await Promise.all([store.openArchive(), store.getOfferHistory()]);
  expect(store.signOfferData).toHaveLength(3);
});

test('the archive is asked for by the user, and a version by the ids of its three documents', async () => {
  const store = (await signedInApp(operator, phones.owner)).documentsUiStore;
  operator.next('signed-history', {
    body: { data: { user_offer_signed_history: [{ user_offer_id: 11, tariffs_id: 12, application_id: 13 }] } },
  });
  await store.openArchive();
  await store.openVersion(0);
  expect(['signed-history', 'history-text'].map((call) => operator.requests(call)[0]?.query)).toEqual([
    { user_id: String(store.rootStore.appStore.user.info.user_id), offset: '0', limit: '300' },
    { user_offer_id: '11', tariffs_id: '12', application_id: '13' },
  ]);
});

test('a failed load is shown and keeps the archive', async () => {
  const store = (await signedInApp(operator, phones.owner)).documentsUiStore;
  await store.openArchive();
  operator.next('signed-history', { drop: true });
  await store.openArchive();
  expect(flashes.at(-1)?.message).toBe('Ошибка получения списка версий оферты');
  operator.next('history-text', { drop: true });
  await store.openVersion(0);
  expect(flashes.at(-1)?.message).toBe('Ошибка получения списка документов оферты');
  expect([store.offerVersionData.length, store.versionDocs, store.loading, store.loadingDocsList]).toEqual([3, [], false, false]);
  expect(store.docsFailed).toBe(true);
  await store.reloadDocsList();
  expect([store.docsFailed, store.versionDocs.length]).toEqual([false, 3]);
});
