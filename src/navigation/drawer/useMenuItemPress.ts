import { reportFailure } from '@/helpers/reportFailure';
import { useStore } from '@/stores/context';
import type { ScreenName } from '../screens';
import { useMenuContext } from './MenuContext';

export type MenuTarget = { screen?: ScreenName; screenOptions?: object; onPress?: () => unknown };

export function useMenuItemPress({ screen, screenOptions, onPress }: MenuTarget) {
  const { navigation } = useMenuContext();
  const { appStore } = useStore();

  return () => {
    if (screen) navigation.navigate<string>(screen, screenOptions);
    Promise.resolve(onPress?.()).catch(reportFailure);
    appStore.closeMenu();
  };
}
