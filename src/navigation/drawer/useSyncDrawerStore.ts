import { useDrawerStatus } from '@react-navigation/drawer';
import { reaction } from 'mobx';
import { useEffect } from 'react';
import { useStore } from '@/stores/context';
import type { MenuNavigation } from './MenuContext';

/**
 * Keeps the panel and the store's `showMenu` in step. At the first drawing the panel decides:
 * a menu button pressed while there was no drawer may have left the flag set.
 */
export function useSyncDrawerStore(navigation: MenuNavigation) {
  const { appStore } = useStore();
  const isOpen = useDrawerStatus() === 'open';

  useEffect(() => {
    if (isOpen) appStore.openMenu();
    else appStore.closeMenu();

    return reaction(
      () => appStore.showMenu,
      (show) => (show ? navigation.openDrawer() : navigation.closeDrawer()),
    );
  }, [appStore, isOpen, navigation]);
}
