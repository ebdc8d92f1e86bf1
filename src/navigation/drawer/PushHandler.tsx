import { useEffect } from 'react';
import { useStore } from '@/stores/context';
import type { MenuNavigation } from './MenuContext';
import { followPushes } from './pushRouting';

/** Stands in the menu, so a notification tapped before the sign-in waits for the signed-in screens. */
export function PushHandler({ navigation }: { navigation: MenuNavigation }) {
  const rootStore = useStore();
  useEffect(() => followPushes(rootStore, navigation), [rootStore, navigation]);
  return null;
}
