import { navigationRef } from '@/navigation/ref';
import type { GiveGoodsUiStore } from './GiveGoodsUiStore';

const routeKey = () => navigationRef.current?.getCurrentRoute()?.key;

/** Taken before a request. Its answer may lead on only while the same screen shows the same buyer. */
export function rememberOpenIssue(store: GiveGoodsUiStore) {
  const buyerId = store.selectedUserId;
  const key = routeKey();
  return () => store.isSelected(buyerId) && routeKey() === key;
}
