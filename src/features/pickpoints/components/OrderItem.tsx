import { memo, useEffect } from 'react';
import { Hint } from '@/Components/text/Hint';
import { useStore } from '@/stores/context';
import { REQUEST_STATUS } from '@/stores/enums';
import type { OrderListItem } from '../stores/listItems';
import { pressOrder } from '../stores/rowActions';
import { ListRow } from './ListRow';
import { COUNTDOWN, orderLines, orderTitleColor } from './orderLines';
import { PaymentCountdown } from './PaymentCountdown';

export const OrderItem = memo(function OrderItem({ item, isLast }: { item: OrderListItem; isLast: boolean }) {
  const root = useStore();
  const { id, date, orderStatus } = item;

  useEffect(() => {
    if (orderStatus === REQUEST_STATUS.ORDER_WAITING_QR_CODE_PAYMENT) void root.pickPointsUiStore.paymentDeadlines.load(id, date);
  }, [root, id, date, orderStatus]);

  return (
    <ListRow
      text={item.name}
      textColor={orderTitleColor(item)}
      hint={orderLines(item).map(({ text, color }) =>
        text === COUNTDOWN ? <PaymentCountdown key={text} orderId={id} color={color} /> : <Hint key={text} hint={text} hintColor={color} />,
      )}
      height={130}
      isLast={isLast}
      dimmed={Boolean(item.deleted)}
      onPress={() => pressOrder(root, item)}
    />
  );
});
