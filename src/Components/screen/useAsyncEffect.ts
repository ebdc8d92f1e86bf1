import { type DependencyList, useEffect } from 'react';

/** Nothing is undone and no failure is caught: the action reports its own. */
export function useAsyncEffect(action: () => Promise<unknown>, watched: DependencyList): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what is watched
  useEffect(() => void action(), watched);
}
