import { headerBack, headerDefault, headerPickPoints } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';
import type { StatisticParams } from './shared/openStatistic';
import type { PickPointsScreenNavigationType, PickPointTab } from './stores/listItems';

declare module '@/navigation/route' {
  interface RouteParams {
    myPvz: { type?: PickPointsScreenNavigationType; tab?: PickPointTab; orderIdForConfirmation?: number } | undefined;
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
  {
    key: 'workloadPickPoint',
    groups: ['drawer'],
    header: headerDefault({ smallTitle: true }),
    getComponent: () => require('./screens/WorkloadPickPointScreen').WorkloadPickPointScreen,
  },
  {
    key: 'pickPointQR',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/PickPointQrScreen').PickPointQrScreen,
  },
];
