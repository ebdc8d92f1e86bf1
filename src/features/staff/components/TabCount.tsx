import { Counter } from '@/Components/inputs/Counter';
import { CounterItem } from '@/Components/inputs/CounterItem';
import type { ColorName } from '@/helpers/colors';

export function TabCount({ count, color = 'grayLight' }: { count: number; color?: ColorName }) {
  return (
    <Counter>
      <CounterItem color={color}>{count}</CounterItem>
    </Counter>
  );
}
