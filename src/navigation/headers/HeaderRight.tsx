import { observer } from 'mobx-react-lite';
import { Spinner } from '@/Components/screen/Spinner';
import { useStore } from '@/stores/context';

export const HeaderRight = observer(function HeaderRight() {
  return useStore().appStore.syncing ? <Spinner white size={20} /> : null;
});
