import { observer } from 'mobx-react-lite';
import { HeaderBar } from '@/navigation/headers/HeaderBar';
import { HeaderCenter } from '@/navigation/headers/HeaderCenter';
import { HeaderFilter } from '@/navigation/headers/HeaderFilter';
import { HeaderLeft } from '@/navigation/headers/HeaderLeft';
import { useTitleScreen } from '@/navigation/headers/useTitleScreen';
import { useStore } from '@/stores/context';

export const HeaderTickets = observer(function HeaderTickets() {
  const { appStore, ticketUiStore: store } = useStore();
  return (
    <HeaderBar>
      <HeaderLeft />
      <HeaderCenter title={useTitleScreen()} subtitle={appStore.currentPickPoint.name} />
      <HeaderFilter open={store.showFilters} setOpen={store.setShowFilters} filterCount={store.filterCount} />
    </HeaderBar>
  );
});
