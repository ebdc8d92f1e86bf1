import { colors } from '@/helpers/colors';
import { REQUEST_STATUS } from '@/stores/enums';
import type { OrderListItem } from '../stores/listItems';
import { COUNTDOWN, countdownText, orderLines } from './orderLines';

const CREATED = 'Заявка создана 01.03.2030 09:05';

test.each([
  [REQUEST_STATUS.ORDER_PICKPOINT_READY_ACTIVATE, undefined, [CREATED, 'На активации с вчера'], colors.gray],
  [REQUEST_STATUS.ORDER_WAITING_QR_CODE_PAYMENT, undefined, [COUNTDOWN, CREATED, 'Изменена вчера'], colors.gray],
  [REQUEST_STATUS.ORDER_WAITING_QR_CODE_PAYMENT, 'сегодня', ['Удалена сегодня ', CREATED, 'Изменена вчера'], colors.gray],
  [REQUEST_STATUS.ORDER_REMARK_FROM_PAYMENT_SCRUTCH, undefined, ['На доработке', CREATED, 'Изменена вчера'], colors.gray],
  [REQUEST_STATUS.ORDER_DRAFT, undefined, ['Черновик от вчера'], colors.gray],
  [REQUEST_STATUS.ORDER_DRAFT, 'сегодня', ['Удалена сегодня ', 'Черновик от вчера'], colors.gray],
  [REQUEST_STATUS.ORDER_NOT_PAID_BY_QR_CODE, undefined, [CREATED, 'Отклонена вчера'], colors.danger],
])('the lines of %s, deleted: %s', (type, deleted, texts, hintColor) => {
  const lines = orderLines({ type, deleted, date: 'вчера', outOfDraftDate: '2030-03-01T09:05:00' } as OrderListItem);
  expect([lines.map(({ text }) => text), lines.at(-1)?.color]).toEqual([texts, hintColor]);
});

test.each([
  [0, 'Время на оплату заявки вышло. Заявка будет удалена'],
  [2 * 3600 + 5 * 60 + 59, 'Требуется оплата в течение 2 часов 5 минут'],
  [49 * 3600, 'Требуется оплата в течение 49 часов 0 минут'],
])('%d seconds to pay', (seconds, text) => expect(countdownText(seconds)).toBe(text));
