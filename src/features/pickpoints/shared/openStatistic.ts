import type { Screens } from '@/navigation/screens';
import type { PickPointsUiStore } from '../stores/PickPointsUiStore';

export type StatisticScreen = (typeof Screens)['boxDeliveryChart' | 'goodsStatistic' | 'workloadPickPoint'];
export type StatisticParams = { title: string; pickPointId: number };

export function openStatistic(
  point: { id: number; name: string } | null | undefined,
  navigation: { navigate(screen: StatisticScreen, params: StatisticParams): void },
  store: Pick<PickPointsUiStore, 'editPickPoint'>,
  screen: StatisticScreen,
) {
  if (!point) return;
  store.editPickPoint(point.id);
  navigation.navigate(screen, { title: point.name, pickPointId: point.id });
}
