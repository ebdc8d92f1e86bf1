import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useStore } from '@/stores/context';
import { useLoadAtPoint } from './useLoadAtPoint';

/** For a drawer screen that is opened with a point's address and id: the drawer keeps it, so they must follow the current point. */
export function usePointTitle(): void {
  const { appStore } = useStore();
  const navigation = useNavigation<NavigationProp<{ own: { title: string; pickPointId: number } }>>();
  useLoadAtPoint(() => navigation.setParams({ title: appStore.currentPickPoint.address, pickPointId: appStore.currentPickPoint.id }));
}
