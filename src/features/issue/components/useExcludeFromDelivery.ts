import { useStore } from '@/stores/context';

export function useExcludeFromDelivery() {
  const store = useStore().giveGoodsUiStore;
  return (code: string) => {
    if (!store.loading) store.excludeFromDelivery(code);
  };
}
