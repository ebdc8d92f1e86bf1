import { headerBack, headerDefault } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';

const withoutMenu = headerDefault({ headerLeft: false });

export const routes: FeatureRoute[] = [
  { key: 'home', groups: ['signedOut'], header: false, getComponent: () => require('./screens/HomeScreen').HomeScreen },
  { key: 'login', groups: ['signedOut'], header: withoutMenu, getComponent: () => require('./screens/LoginScreen').LoginScreen },
  {
    key: 'codeValidate',
    groups: ['signedOut'],
    header: withoutMenu,
    getComponent: () => require('./screens/CodeValidateScreen').CodeValidateScreen,
  },
  { key: 'noticeScreen', groups: ['drawer'], getComponent: () => require('./screens/NoticeScreen').NoticeScreen },
  {
    key: 'scanAuthQRScreen',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ScanAuthQRScreen').ScanAuthQRScreen,
  },
];
