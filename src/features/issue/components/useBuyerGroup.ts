import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';
import type { BuyerGroup } from '@/stores/goods/groupByBuyer';

/**
 * Each screen of an issue hands the group on to the next, whose header shows it.
 * A browser's forward button can bring back the screen of an earlier buyer: that screen is left.
 */
export function useBuyerGroup() {
  const store = useStore().giveGoodsUiStore;
  const group = useRoute<RouteProp<Record<string, BuyerGroup>>>().params;
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused || store.selectedUserId === null || group.user.isEqual(store.selectedUserId)) return;
    // The navigator takes no action before it has shown the restored screen.
    const timer = setTimeout(() => navigate(Screens.goods));
    return () => clearTimeout(timer);
  }, [store, group, isFocused]);

  return group;
}
