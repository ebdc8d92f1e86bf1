import { headerPickPoints } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';
import type { StatisticParams } from './shared/openStatistic';

declare module '@/navigation/route' {
  interface RouteParams {
    workloadPickPoint: StatisticParams;
    // Declared here because `openStatistic` is the way into them.
    boxDeliveryChart: StatisticParams;
    goodsStatistic: StatisticParams;
  }
}

export const routes: FeatureRoute[] = [
  {
    key: 'myPvz',
    groups: ['drawer'],
    header: headerPickPoints(),
    getComponent: () => require('./screens/PickPointsScreen').PickPointsScreen,
  },
];
