import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { showModal } from '@/helpers/messages';
import { useStore } from '@/stores/context';
import { countsOfRows, type PackageRow, totalCount } from '../../stores/packageCounts';
import { PackagesModal } from './PackagesModal';

export const PackagesOrderModal = observer(function PackagesOrderModal({ isVisible, onHide }: { isVisible: boolean; onHide: () => void }) {
  const { packagesUiStore, packagesOrderUiStore: store } = useStore();

  useEffect(() => void packagesUiStore.loadPackages(), [packagesUiStore]);

  const order = async (rows: PackageRow[]) => {
    // The sheet takes presses while it slides away, and after a quick answer a double tap would be a second order.
    if (!isVisible || store.loading) return;
    if (totalCount(countsOfRows(rows)) === 0) return showModal('Внимание', 'Не выбраны пакеты', true);
    store.setPackagesCount(rows);
    await store.orderPackages();
    onHide();
  };

  // The outcome of a charge must not arrive when the next buyer is already at the counter.
  const close = () => {
    if (!store.loading) onHide();
  };

  return (
    <PackagesModal
      isVisible={isVisible}
      onSwipeComplete={close}
      title="Выдача пакетов"
      subtitle="Стоимость пакетов будет списана с привязанной карты клиента."
      addButtonTitle="Выдать"
      showSpinner={store.loading}
      onAddPackages={order}
    />
  );
});
