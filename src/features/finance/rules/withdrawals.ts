import { DISPLAY_DASH_DATE_FORMAT } from '@/helpers/dates';
import { WithdrawalRequestStatus } from '@/stores/enums';
import { readDate } from './dates';

export enum WithdrawalRequestTab {
  RECEIPT = 'RECEIPT',
  NOT_PAID = 'NOT_PAID',
}

/** "MM.YY", as typed. */
export type WithdrawalFilters = { dateFrom?: string; dateTo?: string };

export const WITHDRAWAL_FILTERS_DEFAULT: WithdrawalFilters = {};

export const withdrawalRequestStatusToText: Partial<Record<WithdrawalRequestStatus, string>> = {
  [WithdrawalRequestStatus.PROCESSING]: 'Обработка',
  [WithdrawalRequestStatus.APPROVED]: 'Одобрено',
  [WithdrawalRequestStatus.REJECTED]: 'Отказано',
  [WithdrawalRequestStatus.SUCCESS]: 'Успешно',
  [WithdrawalRequestStatus.ERROR]: 'Ошибка',
  [WithdrawalRequestStatus.AWAITING]: 'В ожидании',
};

export const dangerWithdrawalRequestStatuses = [WithdrawalRequestStatus.REJECTED, WithdrawalRequestStatus.ERROR];

/** An incomplete or impossible month sets no bound. */
export const daysOfMonths = ({ dateFrom, dateTo }: WithdrawalFilters) => ({
  dateFrom: readDate(dateFrom, 'MM.YY')?.startOf('month').format(DISPLAY_DASH_DATE_FORMAT),
  dateTo: readDate(dateTo, 'MM.YY')?.endOf('month').format(DISPLAY_DASH_DATE_FORMAT),
});
