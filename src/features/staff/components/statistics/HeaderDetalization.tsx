import { observer } from 'mobx-react-lite';
import { HeaderBack } from '@/navigation/headers/HeaderBack';
import { HeaderBar } from '@/navigation/headers/HeaderBar';
import { HeaderCenter, smallTitleStyle } from '@/navigation/headers/HeaderCenter';
import { HeaderFilter } from '@/navigation/headers/HeaderFilter';
import { HeaderLeft } from '@/navigation/headers/HeaderLeft';
import { useHeaderParams, useTitleScreen } from '@/navigation/headers/useTitleScreen';
import { useStore } from '@/stores/context';

export const HeaderDetalization = observer(function HeaderDetalization({ leftMenu = true }: { leftMenu?: boolean }) {
  const { employeeProfileScreenUiStore: store } = useStore();
  const { title, subTitle } = useHeaderParams();
  const registryTitle = useTitleScreen();
  const center = { title: title || registryTitle, subtitle: subTitle, titleStyle: smallTitleStyle };
  const filter = <HeaderFilter filterCount={0} open={store.actionsMenu} setOpen={store.setActionsMenu} />;

  if (!leftMenu) return <HeaderBack {...center}>{filter}</HeaderBack>;
  return (
    <HeaderBar>
      <HeaderLeft />
      <HeaderCenter {...center} />
      {filter}
    </HeaderBar>
  );
});
