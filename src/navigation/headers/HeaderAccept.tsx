import { useStore } from '@/stores/context';
import type { ScreenName } from '../screens';
import { HeaderBack } from './HeaderBack';
import { HeaderRightAcceptActions } from './HeaderRightAcceptActions';

export function HeaderAccept({ screen }: { screen?: ScreenName }) {
  return (
    <HeaderBack screen={screen}>
      <HeaderRightAcceptActions uiStore={useStore().acceptScreenUiStore} />
    </HeaderBack>
  );
}
