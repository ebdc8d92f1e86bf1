import { reaction } from 'mobx';
import type { RootStore } from '@/stores/RootStore';

/** What the menu keeps fresh for a signed-in user: the two counters and the owner's rating. Returns the function that ends it. */
export function startMenuPolls({ appStore, newsStore, pushStore }: RootStore) {
  if (!newsStore.isStartCheckingNewNews) newsStore.startCheckingNewNews();
  pushStore.startCheckingNewCount();
  const stopRating = reaction(
    () => appStore.showMenu && appStore.isEntityOwnerAtLeastOnePickpoint,
    (isShown) => isShown && appStore.checkUserRating(),
  );

  return () => {
    newsStore.stopCheckingNewNews();
    pushStore.stopCheckingNewCount();
    stopRating();
  };
}
