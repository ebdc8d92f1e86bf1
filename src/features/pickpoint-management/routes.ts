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
];
