import { GoodsStatus, PaymentTypeValue, SaleConditionType } from '@/stores/enums';
import { type Goods, utilPaymentTypes } from '@/stores/goods/Goods';

export const unavailableForRejectionPaymentTypes: ReadonlySet<PaymentTypeValue | undefined> = new Set([
  ...utilPaymentTypes,
  PaymentTypeValue.SRV,
  PaymentTypeValue.SRK,
]);

/** Whether staff may take the item off an issue. */
export const mayBeRejected = (goods: Goods) =>
  !unavailableForRejectionPaymentTypes.has(goods.paymentTypeValue) &&
  !(goods.saleConditions === SaleConditionType.onlyIssue && goods.goodsArePaid);

export const isCancelled = ({ status }: Goods) => status === GoodsStatus.cancel || status === GoodsStatus.declined;
export const isCancelledOrReturned = (goods: Goods) => isCancelled(goods) || goods.status === GoodsStatus.declinedAfterReceived;
