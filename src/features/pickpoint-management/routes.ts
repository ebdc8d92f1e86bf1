import { headerBack, headerText } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';

declare module '@/navigation/route' {
  interface RouteParams {
    pickPointRate: HeaderParams & { pickPointId?: number };
  }
}

export const routes: FeatureRoute[] = [
  {
    key: 'editPickPoint',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/EditPickPointScreen').EditPickPointScreen,
  },
  {
    key: 'limitPickPointScreen',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/LimitPickPointScreen').LimitPickPointScreen,
  },
  {
    key: 'signboard',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/SignboardScreen').SignboardScreen,
  },
  {
    key: 'lock',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/LockScreen').LockScreen,
  },
  {
    key: 'vsScreenAdd',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/VSScreenAdd').VSScreenAdd,
  },
  {
    key: 'vsScreen',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/VSScreen').VSScreen,
  },
  {
    key: 'vsScreenEdit',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/VSScreenEdit').VSScreenEdit,
  },
  {
    key: 'closePickPointScreen',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ClosePickPointScreen').ClosePickPointScreen,
  },
  {
    key: 'movePickPointScreen',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/MovePickPointScreen').MovePickPointScreen,
  },
  {
    key: 'sellPickPointScreen',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/SellPickPointScreen').SellPickPointScreen,
  },
  {
    key: 'changeWorkTimePickPointScreen',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ChangeWorkTimePickPointScreen').ChangeWorkTimePickPointScreen,
  },
  {
    key: 'pickPointRate',
    groups: ['signedIn'],
    header: { getComponent: () => require('./components/rating/HeaderRate').HeaderRate },
    getComponent: () => require('./screens/PickPointRateScreen').PickPointRateScreen,
  },
  {
    key: 'pickPointChartScreen',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/PickPointRateChartScreen').PickPointRateChartScreen,
  },
  {
    key: 'pickPointUserComment',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/PickPointUserCommentScreen').PickPointUserCommentScreen,
  },
  {
    key: 'detailedMotivationTable',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/DetailedMotivationTableScreen').DetailedMotivationTableScreen,
  },
];
