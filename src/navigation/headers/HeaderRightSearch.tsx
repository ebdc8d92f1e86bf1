import { observer } from 'mobx-react-lite';
import { IconSearchW } from '@/Components/icons';
import { useStore } from '@/stores/context';
import { HeaderButton } from './HeaderButton';
import { HeaderRight } from './HeaderRight';

export const HeaderRightSearch = observer(function HeaderRightSearch() {
  const { appStore } = useStore();
  const toggle = () => (appStore.openSearch ? appStore.hideSearch() : appStore.showSearch());

  return (
    <>
      <HeaderRight />
      {appStore.displaySearch && <HeaderButton label="Поиск" onPress={toggle} icon={IconSearchW} />}
    </>
  );
});
