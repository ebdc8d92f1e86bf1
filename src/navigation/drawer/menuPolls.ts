import { reaction } from 'mobx';
import { tryable } from '@/helpers/tryable';
import type { RootStore } from '@/stores/RootStore';

/** What the menu keeps fresh for a signed-in user: the two counters, the owner's rating, the point's flags. Returns the function that ends it. */
export function startMenuPolls({ appStore, newsStore, pushStore, acceptanceStatisticsV2UiStore }: RootStore) {
  if (!newsStore.isStartCheckingNewNews) newsStore.startCheckingNewNews();
  pushStore.startCheckingNewCount();
  const stopRating = reaction(
    () => appStore.showMenu && appStore.isEntityOwnerAtLeastOnePickpoint,
    (isShown) => isShown && appStore.checkUserRating(),
  );
  const stopFlags = reaction(
    () => appStore.showMenu && appStore.currentPickPointId,
    (isShownAtPoint) => isShownAtPoint && tryable(acceptanceStatisticsV2UiStore.fetchMissingAcceptanceFlags()),
  );

  return () => {
    newsStore.stopCheckingNewNews();
    pushStore.stopCheckingNewCount();
    stopRating();
    stopFlags();
  };
}
