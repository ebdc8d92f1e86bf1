import { OFFER_DOCS, type OfferDoc, type OfferVersion, offersOf, publishOffer, signaturesOf } from '../data/offer';
import { Answer, openRoute, refuse, route } from '../route';

const TITLES: Record<string, string> = {
  ...OFFER_DOCS,
  addOffice: 'Требования к пункту выдачи',
  index: 'Политика обработки персональных данных',
  motivation: 'Правила расчета премии',
  acts: 'Приложения к договору',
};

const documentText = (title: string, version?: number) => `<meta name="viewport" content="width=device-width">
<body style="font: 16px/1.5 sans-serif; margin: 16px"><h2>${title}</h2>${version ? `<p>Редакция № ${version}</p>` : ''}
<p>1. Партнёр принимает, хранит и выдаёт заказы в часы работы пункта.</p>
<p>2. Оператор начисляет вознаграждение по действующим тарифам и перечисляет его раз в неделю.</p>
<p>3. Это образец документа: юридической силы у него нет.</p></body>`;

function page(name = '', version?: number) {
  const title = Object.hasOwn(TITLES, name) ? TITLES[name] : undefined;
  return new Answer(200, `<!doctype html>${documentText(title ?? refuse(404, 'Документ не найден'), version)}`, 'text/html; charset=utf-8');
}

/** A record with the three documents, of which those that the version lacks are null. */
const eachDoc = (offer: OfferVersion, record: (doc: OfferDoc) => object) =>
  Object.fromEntries((Object.keys(OFFER_DOCS) as OfferDoc[]).map((doc) => [doc, offer.docs.includes(doc) ? record(doc) : null]));

const docIds = ({ version }: OfferVersion) => ({ user_offer_id: version, tariffs_id: 100 + version, application_id: 200 + version });

export const offer = [
  route('GET quality /offer/mobile/v2/offer', ({ state, user, origin }) => {
    const [{ version }] = offersOf(state);
    return {
      ...Object.fromEntries(Object.keys(OFFER_DOCS).map((doc) => [doc, `${origin}/main/docs/offer/${version}/${doc}.html`])),
      current_signed_version: signaturesOf(state, user)[0]?.offer.version,
      last_version: version,
    };
  }),

  route<{ version: number }>('POST quality /offer/mobile/v1/sign', ({ state, user, body }) => {
    const [latest] = offersOf(state);
    if (body.version !== latest.version) return { success: false };
    const signed = signaturesOf(state, user);
    if (signed[0]?.offer !== latest) signed.unshift({ offer: latest, date: new Date().toISOString() });
    return { success: true };
  }),

  route('GET quality /offer/mobile/v1/offer/history', ({ state, user }) => ({
    sign_offer_date: signaturesOf(state, user).map(({ date }) => date),
  })),

  route('GET quality /offer/mobile/v1/signed-history', ({ state, user, query }) => {
    if (Number(query.get('user_id')) !== user.record.user_id) refuse(403, 'Нет доступа к истории другого пользователя');
    const signed = signaturesOf(state, user)
      .slice(Number(query.get('offset')))
      .slice(0, Number(query.get('limit')));
    const entries = signed.map(({ offer }) => ({ ...docIds(offer), ...eachDoc(offer, () => ({ created: offer.created })) }));
    return { data: { user_offer_signed_history: entries } };
  }),

  route('GET quality /offer/mobile/v1/history-text', ({ state, query }) => {
    const isAsked = (one: OfferVersion) => Object.entries(docIds(one)).every(([key, id]) => Number(query.get(key)) === id);
    const asked = offersOf(state).find(isAsked) ?? refuse(404, 'Версия не найдена');
    return { data: eachDoc(asked, (doc) => ({ text: documentText(OFFER_DOCS[doc], asked.version) })) };
  }),

  openRoute('GET main /docs/offer/{version}/{name}.html', ({ params }) => page(params.name, Number(params.version))),
  openRoute('GET main /docs/{folder}/{name}.html', ({ params }) => page(params.name)),
  openRoute('POST control /publish-offer', ({ state }) => publishOffer(state)),
];
