import { useStore } from '@/stores/context';
import { type ScreenName, Screens, Titles } from '../screens';
import { HeaderBack } from './HeaderBack';
import { HeaderRightAcceptActions } from './HeaderRightAcceptActions';

export function HeaderFindUser({ screen }: { screen?: ScreenName }) {
  return (
    <HeaderBack title={Titles[Screens.findUserScreen]} screen={screen}>
      <HeaderRightAcceptActions uiStore={useStore().goodsScreenUiStore} />
    </HeaderBack>
  );
}
