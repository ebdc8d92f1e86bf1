import { useNavigationState } from '@react-navigation/native';
import { reaction } from 'mobx';
import { useEffect } from 'react';
import { useStore } from '@/stores/context';
import type { MenuNavigation } from './MenuContext';

/** Keeps the current route and the store's `currentScreen` in step. Nothing calls it, so the drawer's swipe edge rule never applies. */
export function useSyncNavigate(navigation: Pick<MenuNavigation, 'navigate'>) {
  const { appStore } = useStore();
  const current = useNavigationState(({ routes, index }) => routes[index]?.name);

  useEffect(() => {
    appStore.setCurrentScreen(current);
    return reaction(
      () => appStore.currentScreen,
      (wanted) => wanted && navigation.navigate(wanted),
    );
  }, [appStore, current, navigation]);
}
