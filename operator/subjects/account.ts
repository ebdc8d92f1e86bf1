import { openRoute, route } from '../route';

const reasons = [
  { reason_type: 'LOW_TURNOVER', is_admin: false, reason: 'Низкий оборот' },
  { reason_type: 'LEASE_ENDED', is_admin: false, reason: 'Закончился договор аренды' },
  { reason_type: 'RULES_BROKEN', is_admin: true, reason: 'Нарушение условий оферты' },
];

export const account = [
  openRoute('GET base /api/v2/version', ({ state }) => state.versions),
  openRoute('GET main /assets/app-settings.json', ({ state }) => state.appSettings),

  route('GET base /api/v2/user', ({ user }) => ({ data: user.record })),
  route('GET base /api/v2/flags/user/get', ({ user }) => ({ flags: user.flags })),
  route('GET base /api/v2/pickpoint/reasons/list', () => ({ data: reasons })),
  route('GET pickpoint /api/v3/pickpoint/owner/info', ({ user }) => ({ data: user.companies })),
  route('POST base /api/v3/user/token/update', () => ({})),
];
