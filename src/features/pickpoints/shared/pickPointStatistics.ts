import type { ImageSourcePropType } from 'react-native';
import { IconStatsBox, IconStatsGetGiv, IconStrikeAlt } from '@/Components/icons';
import { Screens } from '@/navigation/screens';
import type { StatisticScreen } from './openStatistic';

export interface PickPointStatistic {
  title: string;
  screen: StatisticScreen;
  icon: ImageSourcePropType;
  onlyOwner: boolean;
  /** The point's address also goes with the route as its `subTitle`. */
  subTitle: boolean;
}

/** Offered by the drawer menu and by a point's menu. */
export const pickPointStatistics: readonly PickPointStatistic[] = [
  { title: 'Статистика по коробкам', screen: Screens.boxDeliveryChart, icon: IconStatsBox, onlyOwner: false, subTitle: false },
  { title: 'Статистика выдач/возвратов', screen: Screens.goodsStatistic, icon: IconStatsGetGiv, onlyOwner: true, subTitle: false },
  { title: 'Загруженность ПВЗ', screen: Screens.workloadPickPoint, icon: IconStrikeAlt, onlyOwner: false, subTitle: false },
];
