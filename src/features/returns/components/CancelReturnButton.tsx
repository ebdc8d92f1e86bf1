import { observer } from 'mobx-react-lite';
import { AppButton } from '@/Components/buttons/AppButton';
import { useStore } from '@/stores/context';
import { backToBoxOrGoods } from '../stores/returnFlow';

export const CancelReturnButton = observer(function CancelReturnButton() {
  const root = useStore();
  const { returning } = root.transferScreenUiStore;
  return <AppButton type="secondary" size="full" title="Отменить возврат" disabled={returning} onPress={() => backToBoxOrGoods(root)} />;
});
