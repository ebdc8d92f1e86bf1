import { type Call, openRoute, refuse, route } from '../route';

const reasons = [
  { reason_type: 'LOW_TURNOVER', is_admin: false, reason: 'Низкий оборот' },
  { reason_type: 'LEASE_ENDED', is_admin: false, reason: 'Закончился договор аренды' },
  { reason_type: 'RULES_BROKEN', is_admin: true, reason: 'Нарушение условий оферты' },
];

function registerPushToken({ user, body }: Call<{ user_id?: number; device_token?: string }>) {
  if (body.user_id !== user.record.user_id) refuse(403, 'Токен другого пользователя');
  if (!body.device_token) refuse(400, 'Не указан токен устройства');
  return {};
}

export const account = [
  openRoute('GET base /api/v2/version', ({ state }) => state.versions),
  openRoute('GET main /assets/app-settings.json', ({ state }) => state.appSettings),

  route('GET base /api/v2/user', ({ user }) => ({ data: user.record })),
  route('GET base /api/v2/flags/user/get', ({ user }) => ({ flags: user.flags })),
  route('GET base /api/v2/pickpoint/reasons/list', () => ({ data: reasons })),
  route('GET pickpoint /api/v3/pickpoint/owner/info', ({ user }) => ({ data: user.companies })),
  route('POST base /api/v3/user/token/update', registerPushToken),
  route('POST push /push-api/user/token/update', registerPushToken),
  route('GET pickpoint /api/v2/pickpoint/owner/rating', ({ user }) => ({ rating: user.rating })),
];
