import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { FromItem } from '@/Components/inputs/FromItem';
import { SingleDropDown } from '@/Components/inputs/SingleDropDown';
import { AppModal } from '@/Components/sheets/AppModal';
import { useStore } from '@/stores/context';
import { sortOptions, ticketStatusOptions } from '../../stores/TicketUiStore';

export const TicketsFilterModal = observer(function TicketsFilterModal() {
  const { ticketUiStore: store } = useStore();
  const apply = () => {
    store.setShowFilters(false);
    void store.loadTickets();
  };
  const reset = () => {
    store.clearFilters();
    apply();
  };

  return (
    <AppModal
      isVisible={store.showFilters}
      onSwipeComplete={() => store.setShowFilters(false)}
      style={styles.sheet}
      actions={
        <>
          <AppButton type="secondary" size="full" title="Применить фильтры" onPress={apply} />
          <AppButton type="black" size="full" title="Сбросить фильтры" onPress={reset} />
        </>
      }
    >
      <FromItem label="Сортировать по дате создания">
        <SingleDropDown items={sortOptions} value={store.sort} onSelectItem={({ value }) => store.setSort(value)} />
      </FromItem>
      <FromItem label="Статус тикета">
        <SingleDropDown items={ticketStatusOptions} value={store.ticketStatus} onSelectItem={({ value }) => store.setTicketStatus(value)} />
      </FromItem>
    </AppModal>
  );
});

const styles = StyleSheet.create({ sheet: { alignItems: 'stretch' } });
