import { IconVertPointsWhiteImg } from '@/Components/icons';
import { HeaderButton } from './HeaderButton';

type Props = { uiStore: { actionsMenu?: boolean; setActionsMenu(open: boolean): void } };

export function HeaderRightAcceptActions({ uiStore }: Props) {
  return <HeaderButton label="Настройки" onPress={() => uiStore.setActionsMenu(!uiStore.actionsMenu)} icon={IconVertPointsWhiteImg} />;
}
