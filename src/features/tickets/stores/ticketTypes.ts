import type { TicketTypeRecord } from '@/api/requests/support.types';
import { TicketTypeId } from '@/stores/enums';

const ENTITY_OWNER = { hardcode_entity_owner: true, hardcode_owner: false, hardcode_employer: false };
const MANAGERS = { ...ENTITY_OWNER, hardcode_owner: true };
const EVERYBODY = { ...MANAGERS, hardcode_employer: true };

const type = (id: TicketTypeId, description: string, columns: Partial<TicketTypeRecord>): TicketTypeRecord => ({
  id,
  description,
  sign_for_web: true,
  sign_for_mobile: true,
  ...columns,
});

/** Always offered, also when the server's list cannot be had. Only the columns that the application reads. */
export const HARDCODED_TICKET_TYPES_MAP: Record<string, TicketTypeRecord> = Object.fromEntries(
  [
    type(TicketTypeId.ownerChange, 'Смена собственника', ENTITY_OWNER),
    type(TicketTypeId.blackList, 'Черный список', { ...MANAGERS, sign_for_web: false, sign_for_mobile: false }),
    type(TicketTypeId.balance, 'Баланс', MANAGERS),
    type(TicketTypeId.hangingGoods, 'Зависшие шк', EVERYBODY),
    type(TicketTypeId.pickPointDelivery, 'Доставки ПВЗ', MANAGERS),
    type(TicketTypeId.electronicLocks, 'Электронный замок', EVERYBODY),
    type(TicketTypeId.fines, 'Оспаривание штрафа', { ...MANAGERS, sign_for_web: false }),
    type(TicketTypeId.replace, 'Подмена', EVERYBODY),
    type(TicketTypeId.openingOrder, 'Заявка по открытию ПВЗ', EVERYBODY),
    type(TicketTypeId.defectGood, 'Оспаривание брака', MANAGERS),
    type(TicketTypeId.roomLayout, 'Планировка помещения', { ...EVERYBODY, sign_for_web: false }),
  ].map((record) => [record.id, record]),
);

/** Offered at the operator's own points when no list could be built at all. */
export const TICKET_TYPES = [
  type(TicketTypeId.workWithClient, 'Работа с клиентом', EVERYBODY),
  type(TicketTypeId.videoSecurity, 'Видеонаблюдение', ENTITY_OWNER),
];

const FORCED_ROLES: Record<number, typeof ENTITY_OWNER> = {
  [TicketTypeId.opening]: MANAGERS,
  [TicketTypeId.videoSecurity]: ENTITY_OWNER,
  [TicketTypeId.electronicLocks]: ENTITY_OWNER,
};

/** The server's records laid over the built-in ones, column by column. */
export function mergeTicketTypes(fromServer: readonly TicketTypeRecord[], hasEntity: boolean): TicketTypeRecord[] {
  const merged = { ...HARDCODED_TICKET_TYPES_MAP };
  for (const record of fromServer) merged[record.id] = { ...HARDCODED_TICKET_TYPES_MAP[record.id], ...record, ...FORCED_ROLES[record.id] };
  return Object.values(merged)
    .filter(({ id }) => hasEntity || id !== TicketTypeId.ownerChange)
    .sort((a, b) => a.id - b.id);
}

/** Of a type or a reason. */
export const isOnlyInWeb = (record?: { sign_for_web?: boolean; sign_for_mobile?: boolean }) =>
  Boolean(record?.sign_for_web && !record.sign_for_mobile);
