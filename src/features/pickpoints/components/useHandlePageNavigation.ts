import { type RouteProp, useRoute } from '@react-navigation/native';
import { when } from 'mobx';
import { useEffect, useRef } from 'react';
import type { ParamList } from '@/navigation/route';
import type { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';
import { type OrderListItem, PickPointsScreenNavigationType } from '../stores/listItems';

/** Follows a request to confirm an order, once: shows the tab, and opens the order's menu as soon as the order is in the list. */
export function useHandlePageNavigation(openOrderMenu: (item: OrderListItem) => void) {
  const store = useStore().pickPointsUiStore;
  const { type, tab, orderIdForConfirmation } = useRoute<RouteProp<ParamList, typeof Screens.myPvz>>().params ?? {};
  const done = useRef({ tab: false, order: false }).current;

  useEffect(() => {
    if (type !== PickPointsScreenNavigationType.orderConfirmation) return;
    if (tab && !done.tab) {
      done.tab = true;
      store.setTab(tab);
    }
    if (done.order) return;
    const findOrder = () => store.orders.find(({ id }) => id === orderIdForConfirmation);
    return when(
      () => findOrder() !== undefined,
      () => {
        const item = findOrder();
        done.order = true;
        if (item) openOrderMenu(item);
      },
    );
  }, [store, type, tab, orderIdForConfirmation, openOrderMenu, done]);
}
