import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useForceUpdate } from '@/Components/screen/useForceUpdate';
import { Hint } from '@/Components/text/Hint';
import { useStore } from '@/stores/context';
import { countdownText } from './orderLines';

export const PaymentCountdown = observer(function PaymentCountdown({ orderId, color }: { orderId: number; color: string }) {
  const seconds = useStore().pickPointsUiStore.paymentDeadlines.secondsLeft(orderId);
  const isRunning = seconds > 0;
  const tick = useForceUpdate();

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [isRunning, tick]);

  return <Hint hint={countdownText(seconds)} hintColor={color} />;
});
