import { PaymentTypeValue } from '@/stores/enums';
import { Goods, type GoodsInput } from '@/stores/goods/Goods';
import { issueSummary } from './issueSummary';

const { SRR, SRV } = PaymentTypeValue;

test.each<[GoodsInput[], string, string]>([
  [[{ isPaid: true }, {}], 'ordinary', 'Оплатить и выдать'],
  [[{ isPaid: true }, { willDelivery: false }], 'ordinary', 'Выдать'],
  [[{ willDelivery: false }], 'ordinary', 'Снять с выдачи'],
  [[{ paymentTypeValue: SRR }], 'exchange', 'Выдать'],
  [[{ paymentTypeValue: SRR }, { paymentTypeValue: SRV }], 'supplier', 'Выдать'],
  [[{ paymentTypeValue: SRV }, {}], 'ordinary', 'Оплатить и выдать'],
  [[], 'exchange', 'Снять с выдачи'],
])('%j is %s, with the button "%s"', (records, kind, buttonTitle) => {
  expect(issueSummary(records.map((record) => Goods.create(record, 1)))).toMatchObject({ kind, buttonTitle });
});
