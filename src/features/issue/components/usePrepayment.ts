import { useIsFocused } from '@react-navigation/native';
import { compareShallow, reaction } from 'mobx';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useStore } from '@/stores/context';
import { payBeforeIssue } from '../stores/charges';
import { useBuyerGroup } from './useBuyerGroup';

/** Charges once by itself when the screen opens. Only after a failed request does a change of the issue start another. */
export function usePrepayment() {
  const root = useStore();
  const group = useBuyerGroup();
  const isFocused = useIsFocused();
  const [isBusy, setIsBusy] = useState(false);
  const stage = useRef<'due' | 'running' | 'answered'>('due');

  const charge = useCallback(async () => {
    if (stage.current === 'running' || !group.user.isEqual(root.giveGoodsUiStore.selectedUserId)) return;
    stage.current = 'running';
    setIsBusy(true);
    stage.current = (await payBeforeIssue(root, group)) ? 'answered' : 'due';
    setIsBusy(false);
  }, [root, group]);

  useEffect(() => {
    // A screen that is being left must not charge whoever is selected next.
    if (!isFocused) return;
    const { giveGoodsUiStore: store, appStore } = root;
    return reaction(
      () => [store.selectedUserId, store.buyerCode, appStore.currentPickPointId, ...store.readyGoods],
      () => stage.current === 'due' && void charge(),
      { fireImmediately: true, equals: compareShallow },
    );
  }, [root, isFocused, charge]);

  return { isBusy, charge };
}
