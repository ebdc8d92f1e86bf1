/*
 * Fills a state with points first, then goods and boxes, then users, and last the records that tie
 * users to points. Later steps read what earlier ones stored, so the order of calls matters. Other
 * data sets run this one and then add to it or change it, finding the owner again through
 * `phones`.
 */
import type { State } from '../state';
import { addOtherDevices, BANK_CODE } from './account';
import { addBoxesOfTheDay } from './boxesOfTheDay';
import { addPoint, addUser, daysAgo, giveRole } from './build';
import { addIssuesToRate, addPackageTypes } from './counter';
import { addCourierOfTheDay } from './couriers';
import { addGoodsOfTheDay } from './goodsOfTheDay';
import { addNotices } from './notices';
import { addOrderOfEachStatus } from './orders';
import { addPointDetails } from './pointDetails';
import { addReturnBoxesOfTheDay } from './returnBoxes';
import { addReturnsOfTheDay } from './returns';
import { addStaffOfTheDay } from './staff';
import { addTicketsOfTheDay } from './tickets';

/** Who can sign in. Any other number becomes a new user without roles. */
export const phones = {
  manager: 79991234567,
  employee: 79990000001,
  owner: 79990000002,
  auditor: 79990000003,
};

/** An ordinary working day at three pick points. */
export function livelyDay(state: State) {
  // The order of these points counts: other code looks up the first two as points 1 and 2, and the
  // last sample order names the Tula point as 3.
  const tverskaya = addPoint(state, 'Москва, ул. Тверская, 12');
  const points = [
    tverskaya,
    addPoint(state, 'Казань, ул. Баумана, 44', { rate: 4.6, latitude: '55.789', longitude: '49.117', branded_date: null }),
    addPoint(state, 'Тула, пр-т Ленина, 85', { rate: 5, latitude: '54.177', longitude: '37.602', is_branded: false }),
  ];
  addGoodsOfTheDay(state);
  addBoxesOfTheDay(state, tverskaya);
  addPackageTypes(state);
  addIssuesToRate(state);
  addCourierOfTheDay(state, tverskaya);

  const manager = addUser(state, phones.manager, 'Соколова Марина Андреевна');
  const owner = addUser(state, phones.owner, 'Громов Павел Ильич', {
    owner: 'ROLE_ACCEPTED',
    additional_phone: 79990000012,
    telegram_login: '@gromov_pvz',
    email: 'gromov@example.com',
    snils: 11223344595,
    passport_approve_status: 'PASSPORT_APPROVED',
  });
  owner.rating = 4.83;
  // Of 45 notices the last 3 stay unread, so the read mark stops at the 42nd. The owner's mark
  // stops at the 12th of 24, and his six `push` notices leave it where it is.
  addNotices(state, manager, 'main', 45, 3);
  addNotices(state, owner, 'main', 24, 12);
  addNotices(state, owner, 'push', 6);
  owner.companies.push({
    id: 1,
    country: 'RU',
    inn: '770000000082',
    org_name: 'ИП Громов Павел Ильич',
    org_type: 'ORG_IP',
    name: 'Громов Павел Ильич',
    email: 'gromov@example.com',
    ogrn: '319770000000027',
    okpo: '0198765432',
    bik: BANK_CODE,
    pay_account: '40802810500000000001',
    tax_type: 'TAX_USN',
    tax_check_status: 0,
    offer_created: daysAgo(400),
    available_status: 'OWNER_AVAILABLE_STATUS_PAID',
  });
  addOrderOfEachStatus(state, owner);
  for (const point of points) {
    // Both users get the same permission at all three points; only the owner's call passes the
    // extra `true`.
    giveRole(manager, point, 'PERM_OWNER');
    giveRole(owner, point, 'PERM_OWNER', true);
  }
  giveRole(addUser(state, phones.employee, 'Ершов Денис Олегович'), tverskaya, 'PERM_EMPLOYEE');
  giveRole(addUser(state, phones.auditor, 'Белова Ирина Сергеевна'), tverskaya, 'PERM_AUDITOR');
  // The manager's name and phone are copied into each box as its creator, so the user has to exist
  // by now.
  addReturnBoxesOfTheDay(state, tverskaya, manager);
  // Looks up points 1 and 2 and marks goods already lying at the first, so it has to follow the
  // steps that add them. It does nothing if either point is absent.
  addReturnsOfTheDay(state);
  addStaffOfTheDay(state, points);
  addTicketsOfTheDay(state, owner, tverskaya);
  addPointDetails(tverskaya);
  addOtherDevices(owner);
  addOtherDevices(manager);
}
