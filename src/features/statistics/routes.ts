import { headerBack, headerDefault, headerText } from '@/navigation/headers/common';
import type { FeatureRoute, RouteHeader } from '@/navigation/route';
import { Screens, Titles } from '@/navigation/screens';
import type { DayKey } from './rules/dayCards';

declare module '@/navigation/route' {
  interface RouteParams {
    AcceptanceStatisticsBarCodesScreen: { boxId: number };
    UpcomingDelivery: { index: number; type: DayKey };
  }
}

const upcomingHeader: RouteHeader = {
  getComponent: () => require('./components/upcoming/HeaderUpcomingDeliveries').HeaderUpcomingDeliveries,
};

export const routes: FeatureRoute[] = [
  {
    key: 'acceptanceStatisticsScreen',
    groups: ['signedIn'],
    header: headerText({ title: Titles[Screens.acceptanceStatisticsScreen], subTitle: 'Все мои ПВЗ' }),
    getComponent: () => require('./screens/AcceptanceStatisticsScreen').AcceptanceStatisticsScreen,
  },
  {
    key: 'AcceptanceStatisticsListBoxesScreen',
    groups: ['signedIn'],
    header: { getComponent: () => require('./components/acceptance/headers').HeaderAcceptanceStatisticsItem },
    getComponent: () => require('./screens/AcceptanceStatisticsListBoxesScreen').AcceptanceStatisticsListBoxesScreen,
  },
  {
    key: 'AcceptanceStatisticsBarCodesScreen',
    groups: ['signedIn'],
    header: { getComponent: () => require('./components/acceptance/headers').HeaderAcceptanceStatisticsBox },
    getComponent: () => require('./screens/AcceptanceStatisticsBarCodesScreen').AcceptanceStatisticsBarCodesScreen,
  },
  {
    key: 'acceptanceByGoodsScreen',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/AcceptanceByGoodsScreen').AcceptanceByGoodsScreen,
  },
  {
    key: 'UpcomingDeliveries',
    groups: ['signedIn'],
    header: upcomingHeader,
    getComponent: () => require('./screens/UpcomingDeliveriesScreen').UpcomingDeliveriesScreen,
  },
  {
    key: 'UpcomingDelivery',
    groups: ['signedIn'],
    header: upcomingHeader,
    getComponent: () => require('./screens/UpcomingDeliveryScreen').UpcomingDeliveryScreen,
  },
  {
    key: 'boxDeliveryChart',
    groups: ['drawer'],
    header: { getComponent: () => require('./components/boxes/HeaderBoxDeliveryChart').HeaderBoxDeliveryChart },
    getComponent: () => require('./screens/BoxDeliveryChartScreen').BoxDeliveryChartScreen,
  },
  {
    key: 'goodsStatistic',
    groups: ['drawer'],
    header: headerDefault({ smallTitle: true }),
    getComponent: () => require('./screens/GoodsStatisticScreen').GoodsStatisticScreen,
  },
  {
    key: 'futureDeliveries',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/FutureDeliveriesScreen').FutureDeliveriesScreen,
  },
];
