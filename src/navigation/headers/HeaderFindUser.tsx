import { useStore } from '@/stores/context';
import type { ScreenName } from '../screens';
import { HeaderBack } from './HeaderBack';
import { HeaderRightAcceptActions } from './HeaderRightAcceptActions';

export function HeaderFindUser({ screen }: { screen?: ScreenName }) {
  return (
    <HeaderBack title="Поиск клиента" screen={screen}>
      <HeaderRightAcceptActions uiStore={useStore().goodsScreenUiStore} />
    </HeaderBack>
  );
}
