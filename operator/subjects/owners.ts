import { randomUUID } from 'node:crypto';
import { registry, taxNumbers } from '../data/account';
import { userByPhone } from '../data/build';
import { ownerTermsOf } from '../data/orders';
import { Answer, type Call, openRoute, refuse, route } from '../route';
import { nextId, type User } from '../state';

type Body = Record<string, unknown>;

const PERSON = ['first_name', 'last_name', 'middle_name', 'snils', 'additional_phone', 'additional_phone_country', 'telegram_login'];
/** Taken with a company, and never given back. */
const DOCUMENT = /^(passport|date_of_|department_code|gender|place_of_birth|identification_number|citizenship)|_address$/;

const pick = (body: Body, isWanted: (key: string) => boolean) => Object.fromEntries(Object.entries(body).filter(([key]) => isWanted(key)));
const companyFields = (body: Body) => pick(body, (key) => !PERSON.includes(key) && !DOCUMENT.test(key));

function storePerson({ record }: User, body: Body) {
  Object.assign(
    record,
    pick(body, (key) => PERSON.includes(key)),
  );
  record.name = [record.last_name, record.first_name, record.middle_name].join(' ').trim();
}

function storePhoto(user: User, { passport_urls: urls }: Body) {
  if (!Array.isArray(urls)) return;
  ownerTermsOf(user).hasPassportPhoto = urls.length > 0;
  user.record.passport_approve_status = urls.length > 0 ? 'PASSPORT_NEED_APPROVE' : 'PASSPORT_NULL_DATA';
}

function register({ state, user, body }: Call<Body>) {
  if (!body.inn || !body.pay_account) refuse(400, 'Не заполнены реквизиты');
  if (user.companies.some(({ country }) => country === body.country)) refuse(400, 'В этой стране у вас уже есть юридическое лицо');
  storePerson(user, body);
  storePhoto(user, body);
  user.record.owner = 'ROLE_ACCEPTED';
  user.record.email ||= body.email;
  user.companies.push({
    ...companyFields(body),
    id: nextId(state),
    name: user.record.name,
    tax_check_status: 0,
    offer_created: new Date().toISOString(),
    available_status: 'OWNER_AVAILABLE_STATUS_PAID',
  });
  return {};
}

function updateCompany({ user, body }: Call<Body & { update_fields: string[] }>) {
  const company = user.companies.find(({ id }) => id === body.id) ?? refuse(404, 'Юридическое лицо не найдено');
  const changes = pick(body, (key) => body.update_fields.includes(key));
  Object.assign(company, companyFields(changes));
  storePhoto(user, changes);
  return { data: true };
}

/** Registration, companies and the user's own data. */
export const owners = [
  openRoute<{ query: string }>('POST lookup /suggestions/api/4_1/rs/findById/{kind}', ({ body: { query } }) => {
    if (query === taxNumbers.failing) return new Answer(502, 'Bad gateway', 'text/plain');
    return { suggestions: Object.hasOwn(registry, query) ? [registry[query]] : [] };
  }),

  route('POST base /api/v2/owner/register', register),
  route('POST pickpoint /api/v3/pickpoint/owner/update', updateCompany),

  route<Body>('POST base /api/v2/user/update', ({ user, body }) => {
    storePerson(user, body);
    return {};
  }),

  route('POST base /api/v2/pickpoint/owner/change-phone', () => ({ token: randomUUID() })),

  route<{ new_owner_phone_number: number; old_owner_id: number }>(
    'POST pickpoint /api/v2/pickpoint/create-and-change-owner',
    ({ state, user, body }) => {
      const success = body.old_owner_id === user.record.user_id && !userByPhone(state, body.new_owner_phone_number);
      if (success) user.record.phone = body.new_owner_phone_number;
      return { success };
    },
  ),

  route('POST pickpoint /api/v2/user/delete', ({ state, user }) => ({ success: state.users.delete(user.record.user_id) })),
];
