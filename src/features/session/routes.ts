import { headerBack } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';
import { signInRoutes } from './signInRoutes';

export const routes: FeatureRoute[] = [
  ...signInRoutes,
  { key: 'noticeScreen', groups: ['drawer'], getComponent: () => require('./screens/NoticeScreen').NoticeScreen },
  {
    key: 'scanAuthQRScreen',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ScanAuthQRScreen').ScanAuthQRScreen,
  },
];
