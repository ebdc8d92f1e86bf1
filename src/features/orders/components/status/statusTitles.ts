import { colors } from '@/helpers/colors';
import { REQUEST_STATUS } from '@/stores/enums';

const GREY = '#999999';
const VIOLET = '#6C12C9';
const REMARKS = { title: 'Есть замечания', color: colors.danger };
const DECLINED = { title: 'Отклонено', color: colors.danger };

export const STATUS_TITLES: Partial<Record<string, { title: string; color: string }>> = {
  [REQUEST_STATUS.ORDER_DRAFT]: { title: 'Черновик', color: GREY },
  [REQUEST_STATUS.ORDER_CREATED]: { title: 'Отправлена', color: GREY },
  [REQUEST_STATUS.ORDER_ACCEPTED]: { title: 'Рассмотрена', color: VIOLET },
  [REQUEST_STATUS.ORDER_PICKPOINT_READY_ACTIVATE]: { title: 'Отправлена на активацию', color: VIOLET },
  [REQUEST_STATUS.ORDER_PICKPOINT_CREATED]: { title: 'ПВЗ активирован', color: colors.success },
  [REQUEST_STATUS.ORDER_CANCELED]: { title: 'Отменена', color: colors.danger },
  [REQUEST_STATUS.ORDER_WAITING_QR_CODE_PAYMENT]: { title: 'Процесс оплаты', color: colors.orange },
  [REQUEST_STATUS.ORDER_DECLINED]: DECLINED,
  [REQUEST_STATUS.ORDER_NOT_PAID_BY_QR_CODE]: DECLINED,
  [REQUEST_STATUS.ORDER_REMARK]: REMARKS,
  [REQUEST_STATUS.ORDER_REMARK_FROM_CREATED]: REMARKS,
  [REQUEST_STATUS.ORDER_REMARK_FROM_PAYMENT]: REMARKS,
  [REQUEST_STATUS.ORDER_REMARK_FROM_PAYMENT_SCRUTCH]: REMARKS,
};
