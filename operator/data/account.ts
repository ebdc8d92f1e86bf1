import { randomUUID } from 'node:crypto';
import { kept } from '../kept';
import type { Session, User } from '../state';
import { daysAgo } from './build';

/** How a session is listed. */
export const deviceOf = kept(() => ({
  session_id: randomUUID() as string,
  device_type: 'DEVICE_NONE',
  device_name: '',
  app_version: '',
  location: 'Москва',
  updated: new Date().toISOString(),
}));

/** Of a user, ended ones included. */
export const sessionsOf = kept((): Session[] => []);

export function addSession(user: User, deviceUuid: string, device: Partial<ReturnType<typeof deviceOf>> = {}): Session {
  const session = { userId: user.record.user_id, deviceUuid, active: true };
  Object.assign(deviceOf(session), device);
  sessionsOf(user).push(session);
  return session;
}

export function addOtherDevices(user: User) {
  addSession(user, 'home', { device_type: 'DEVICE_IOS', device_name: 'Личный телефон', app_version: '3.48.2', updated: daysAgo(6) });
  addSession(user, 'desk', {
    device_type: 'DEVICE_WEB',
    device_name: 'Компьютер на стойке выдачи',
    app_version: '2.14.0',
    updated: daysAgo(1),
  });
  addSession(user, 'old', { updated: daysAgo(40) });
}

export const taxNumbers = {
  entrepreneur: '770123456703',
  company: '7701234560',
  /** Its record has no manager and no КПП. */
  sparse: '7701234578',
  /** The lookup of this one ends in an error page. */
  failing: '7701234585',
};

export const BANK_CODE = '049999999';

const active = { status: 'ACTIVE' };

/** What the lookup service knows, by tax number or bank code. */
export const registry: Record<string, object> = {
  [taxNumbers.entrepreneur]: {
    value: 'ИП Лебедева Анна Викторовна',
    data: { state: active, ogrn: '321770000000011', okpo: '0123456789', bik: BANK_CODE, name: { full: 'Лебедева Анна Викторовна' } },
  },
  '770000000082': {
    value: 'ИП Громов Павел Ильич',
    data: { state: active, ogrn: '319770000000027', okpo: '0198765432', name: { full: 'Громов Павел Ильич' } },
  },
  [taxNumbers.company]: {
    value: 'ООО «Северная посылка»',
    data: {
      state: active,
      ogrn: '1217700000013',
      okpo: '12345678',
      kpp: '770101001',
      bik: BANK_CODE,
      management: { name: 'Орлов Игорь Петрович' },
    },
  },
  [taxNumbers.sparse]: {
    value: 'ООО «Тихий склад»',
    data: { state: active, ogrn: '1217700000024', okpo: '87654321', kpp: null, management: null },
  },
  [BANK_CODE]: { value: 'Учебный банк', data: { state: active } },
};
