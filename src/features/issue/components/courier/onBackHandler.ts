import { type DependencyList, useEffect } from 'react';
import { onHardwareBack } from '@/platform/backButton';

/** Gives the hardware back button to the handler while the screen is mounted. */
function useBackHandler(handler: () => boolean, dependencies: DependencyList) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what its handler reads
  useEffect(() => onHardwareBack(handler), dependencies);
}

export { useBackHandler as onBackHandler };
