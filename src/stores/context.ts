import { createContext, useContext } from 'react';
import type { RootStore } from './RootStore';

export const RootStoreContext = createContext<RootStore | null>(null);
export const StoreProvider = RootStoreContext.Provider;

export function useStore(): RootStore {
  const rootStore = useContext(RootStoreContext);
  if (!rootStore) throw new Error('Store cannot be null, please add a context provider');
  return rootStore;
}
