import type { StyleProp, ViewStyle } from 'react-native';
import { IconMenu } from '@/Components/icons';
import { useStore } from '@/stores/context';
import { closeStackedScreens } from '../ref';
import { HeaderButton } from './HeaderButton';

export function HeaderLeft({ style }: { style?: StyleProp<ViewStyle> }) {
  const { appStore } = useStore();
  const openMenu = () => {
    // They would cover the menu.
    closeStackedScreens();
    appStore.openMenu();
  };
  return <HeaderButton label="Меню" onPress={openMenu} icon={IconMenu} style={style} />;
}
