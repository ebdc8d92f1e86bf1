import { useCallback, useState } from 'react';
import type { ReplaceGoodsRecord } from '@/api/requests/finance.types';
import { useLoadAtTicket } from '@/features/inventory/shared/useLoadAtTicket';
import { replacementKey } from '../../rules/replacements';
import { loadReplacedGoods } from '../../stores/replacementReport';
import { useCallbackLoading } from '../useCallbackLoading';

/** The item as the list gave it, read anew at once: the list may be older than a ticket of this item. */
export function useReplacedItem(listed: ReplaceGoodsRecord, pickPointId: number) {
  const [reloaded, setReloaded] = useState<ReplaceGoodsRecord[]>([]);
  const ask = useCallback(() => loadReplacedGoods(pickPointId), [pickPointId]);
  const { callback: reload } = useCallbackLoading(ask, setReloaded);
  useLoadAtTicket(reload);
  return reloaded.find((item) => replacementKey(item) === replacementKey(listed)) ?? listed;
}
