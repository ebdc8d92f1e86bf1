import type { StyleProp, ViewStyle } from 'react-native';
import { IconMenu } from '@/Components/icons';
import { useStore } from '@/stores/context';
import { HeaderButton } from './HeaderButton';

export function HeaderLeft({ style }: { style?: StyleProp<ViewStyle> }) {
  const { appStore } = useStore();
  return <HeaderButton label="Меню" onPress={() => appStore.openMenu()} icon={IconMenu} style={style} />;
}
