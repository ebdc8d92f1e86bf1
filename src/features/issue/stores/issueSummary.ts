import { unavailableForRejectionPaymentTypes } from '@/features/goods/shared/rejectionRules';
import { PaymentTypeValue } from '@/stores/enums';
import type { Goods } from '@/stores/goods/Goods';

export type IssueKind = 'exchange' | 'supplier' | 'ordinary';

function kindOf(goods: readonly Goods[]): IssueKind {
  if (goods.every((item) => item.paymentTypeValue === PaymentTypeValue.SRR)) return 'exchange';
  return goods.every((item) => unavailableForRejectionPaymentTypes.has(item.paymentTypeValue)) ? 'supplier' : 'ordinary';
}

export function issueSummary(goods: readonly Goods[]) {
  const marked = goods.filter((item) => item.willDelivery);
  const paid = marked.filter((item) => item.goodsArePaid);
  const unpaid = marked.filter((item) => !item.goodsArePaid);
  const kind = kindOf(goods);
  const isRefusal = marked.length === 0;
  const issueTitle = kind === 'ordinary' && unpaid.length > 0 ? 'Оплатить и выдать' : 'Выдать';
  return { kind, paid, unpaid, isRefusal, buttonTitle: isRefusal ? 'Снять с выдачи' : issueTitle };
}
