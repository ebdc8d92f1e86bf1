import type { State } from '../state';
import { addPoint, addUser, daysAgo, giveRole } from './build';
import { phones } from './livelyDay';
import { addOrderOfEachStatus } from './orders';

/** One owner with a point of each kind: 1 free, 2 blocked, 3 about to be blocked, 4 inactive, 5 only audited by him. */
export function troubledPoints(state: State) {
  const owner = addUser(state, phones.owner, 'Громов Павел Ильич', {
    owner: 'ROLE_ACCEPTED',
    additional_phone: 79990000012,
    telegram_login: '@gromov_pvz',
  });
  const owned = [
    addPoint(state, 'Москва, ул. Тверская, 12', {
      payment_info: [{ slug: 'tariff', title: 'Тариф', blocks: [{ text: '4,5% от оборота' }, { text: 'Выплата раз в неделю' }] }],
    }),
    addPoint(state, 'Самара, ул. Куйбышева, 90', {
      block_time: daysAgo(120),
      block_reason: 'Пункт не работал больше недели',
      restriction_reason: 'RULES_BROKEN',
      rate: 2.4,
    }),
    addPoint(state, 'Пермь, ул. Сибирская, 27', { block_time: daysAgo(10), restriction_reason: 'RULES_BROKEN', rate: 3.5 }),
    addPoint(state, 'Омск, пр-т Маркса, 18', {
      is_active: false,
      inactive_reason: 'Ремонт помещения',
      restriction_reason: 'LEASE_ENDED',
      close_pickpoint_status: 'ClosePickpointStatusApproved',
      close_pickpoint_date: daysAgo(-20),
      branded_date: null,
    }),
  ];
  for (const point of owned) giveRole(owner, point, 'PERM_OWNER', true);
  giveRole(owner, addPoint(state, 'Уфа, ул. Цюрупы, 75', { is_branded: false, rate: 0 }), 'PERM_AUDITOR');
  addOrderOfEachStatus(state, owner);
}
