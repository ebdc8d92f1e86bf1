import { observer } from 'mobx-react-lite';
import { useStore } from '@/stores/context';
import { TypedCodeForm } from '../components/TypedCodeForm';
import { useReturnOrCheckedGoods } from '../components/useReturnOrCheckedGoods';

export const ManualReturnFormScreen = observer(function ManualReturnFormScreen() {
  const store = useStore().transferScreenUiStore;
  const loadGoods = useReturnOrCheckedGoods(true);
  return (
    <TypedCodeForm
      description="Введите ШК пакета, чтобы положить товар в возвратную коробку."
      titleBtn="ВОЗВРАТ"
      code={store.barcode}
      showSpinner={store.loading}
      onChange={store.setBarcode}
      onSubmit={loadGoods}
    />
  );
});
