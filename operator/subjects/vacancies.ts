import { hiringOf } from '../data/staff';
import { type Call, refuse, route } from '../route';
import { managed } from './staff';

type Named = { external_id: number };

function hiringAt({ user, point }: Call<unknown>, externalId: unknown) {
  if (Number(externalId) !== point.record.external_id) refuse(403, 'Вакансия относится к другому ПВЗ');
  return hiringOf(managed(user, point));
}

export const vacancies = [
  route('GET base /api/pickpoint/hiring-application', (call) => {
    const { vacancy } = hiringAt(call, call.query.get('external_id'));
    const { external_id, name } = call.point.record;
    return { data: vacancy ? [{ external_id, address: name, ...vacancy }] : [] };
  }),

  route('GET base /api/pickpoint/employee-hiring-application', (call) => ({
    data: hiringAt(call, call.query.get('external_id')).respondents,
  })),

  route<Named & { salary: number }>('POST base /api/pickpoint/hiring-application/create', (call) => {
    const { external_id, salary } = call.body;
    const hiring = hiringAt(call, external_id);
    if (!(salary > 0)) refuse(400, 'Укажите оплату за смену');
    hiring.vacancy =
      hiring.vacancy?.state === 'active'
        ? { ...hiring.vacancy, salary }
        : { state: 'active', salary, created: new Date().toISOString(), can_extend: false };
    return { status: true };
  }),

  route<Named & { disable_reason: number }>('POST base /api/pickpoint/hiring-application/disable', (call) => {
    const { vacancy } = hiringAt(call, call.body.external_id);
    if (vacancy?.state !== 'active') return { status: false };
    Object.assign(vacancy, { state: 'disable', can_extend: false, disable_reason: call.body.disable_reason });
    return { status: true };
  }),

  route<Named>('POST base /api/pickpoint/hiring-application/extend', (call) => {
    const { vacancy } = hiringAt(call, call.body.external_id);
    if (!vacancy?.can_extend) return { status: false };
    vacancy.can_extend = false;
    return { status: true };
  }),
];
