import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { ReplaceGoodsRecord } from '@/api/requests/finance.types';
import { replacementKey } from '../../rules/replacements';
import { loadReplacedGoods } from '../../stores/replacementReport';
import { useCallbackLoading } from '../useCallbackLoading';

/** The item as the list gave it, read anew whenever the user comes back to it: by then it may have a ticket. */
export function useReplacedItem(listed: ReplaceGoodsRecord, pickPointId: number) {
  const [reloaded, setReloaded] = useState<ReplaceGoodsRecord[]>([]);
  const ask = useCallback(() => loadReplacedGoods(pickPointId), [pickPointId]);
  const { callback: reload } = useCallbackLoading(ask, setReloaded);
  const wasShown = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasShown.current) reload();
      wasShown.current = true;
    }, [reload]),
  );
  return reloaded.find((item) => replacementKey(item) === replacementKey(listed)) ?? listed;
}
