import { AppButton } from '@/Components/buttons/AppButton';
import { useStore } from '@/stores/context';
import { backToBoxOrGoods } from '../stores/returnFlow';

export function CancelReturnButton() {
  const root = useStore();
  return <AppButton type="secondary" size="full" title="Отменить возврат" onPress={() => backToBoxOrGoods(root)} />;
}
