import { unavailableForRejectionPaymentTypes } from '@/features/goods/shared/rejectionRules';
import { PaymentTypeValue, SaleConditionType } from '@/stores/enums';
import { Goods } from '@/stores/goods/Goods';

/** Why a scan may not take the item off the issue. */
export function exclusionRefusal({ paymentTypeValue, saleConditions }: Goods): string | undefined {
  if (paymentTypeValue === PaymentTypeValue.SRR)
    return 'Данный товар является заказом подмен. \nЕго можно только снять с примерки или выдать вместе с остальным заказом';
  if (unavailableForRejectionPaymentTypes.has(paymentTypeValue))
    return 'Товар поставщика можно только выдать \nвместе с заказом, снять с выдачи нельзя';
  if (Goods.hasSpecifiedBit(saleConditions, SaleConditionType.onlyIssue))
    return 'Данный товар нельзя снять сканером, \nон предназначен только для выдачи клиенту';
}
