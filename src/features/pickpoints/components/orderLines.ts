import { colors } from '@/helpers/colors';
import { getDate } from '@/helpers/dates';
import { REQUEST_STATUS } from '@/stores/enums';
import type { OrderListItem } from '../stores/listItems';

/** Stands where a text would, and changes as the time to pay runs out. */
export const COUNTDOWN = 'countdown';

type Look = { hint: string; hintColor?: string; status?: string; titleColor?: string };

const changed = (status: string): Look => ({ hint: 'Изменена', status });
const declined: Look = { hint: 'Отклонена', hintColor: colors.danger };
const inRework = changed('На доработке');

const LOOKS: Partial<Record<REQUEST_STATUS, Look>> = {
  [REQUEST_STATUS.ORDER_PICKPOINT_READY_ACTIVATE]: { hint: 'На активации с' },
  [REQUEST_STATUS.ORDER_ACCEPTED]: changed('Одобрена'),
  [REQUEST_STATUS.ORDER_WAITING_QR_CODE_PAYMENT]: changed(COUNTDOWN),
  [REQUEST_STATUS.ORDER_CREATED]: changed('Создана'),
  [REQUEST_STATUS.ORDER_REMARK_FROM_CREATED]: inRework,
  [REQUEST_STATUS.ORDER_REMARK]: inRework,
  [REQUEST_STATUS.ORDER_REMARK_FROM_PAYMENT]: inRework,
  [REQUEST_STATUS.ORDER_REMARK_FROM_PAYMENT_SCRUTCH]: inRework,
  [REQUEST_STATUS.ORDER_CANCELED]: { hint: 'Отменена', titleColor: colors.gray },
  [REQUEST_STATUS.ORDER_DRAFT]: { hint: 'Черновик от' },
  [REQUEST_STATUS.ORDER_DECLINED]: declined,
  [REQUEST_STATUS.ORDER_NOT_PAID_BY_QR_CODE]: declined,
};

export const orderTitleColor = (item: OrderListItem) => LOOKS[item.type]?.titleColor ?? colors.black;

/** The lines under an order's address, from top to bottom. */
export function orderLines({ type, date, deleted, outOfDraftDate }: OrderListItem) {
  const look = LOOKS[type];
  const lines: { text: string; color: string }[] = [];
  if (deleted) lines.push({ text: `Удалена ${deleted} `, color: colors.danger });
  else if (look?.status) lines.push({ text: look.status, color: colors.blue });
  if (outOfDraftDate && type !== REQUEST_STATUS.ORDER_DRAFT)
    lines.push({ text: `Заявка создана ${getDate(outOfDraftDate)}`, color: '#999999' });
  if (look) lines.push({ text: `${look.hint} ${date}`, color: look.hintColor ?? colors.gray });
  return lines;
}

/** Whole days are counted into the hours. */
export function countdownText(seconds: number): string {
  if (seconds <= 0) return 'Время на оплату заявки вышло. Заявка будет удалена';
  const minutes = Math.floor(seconds / 60);
  return `Требуется оплата в течение ${Math.floor(minutes / 60)} часов ${minutes % 60} минут`;
}
