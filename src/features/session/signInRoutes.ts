import { headerDefault } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';

const withoutMenu = headerDefault({ headerLeft: false });

/** Apart from the other routes, because a browser's first file holds every screen that is named here. */
export const signInRoutes: FeatureRoute[] = [
  { key: 'home', groups: ['signedOut'], header: false, getComponent: () => require('./screens/HomeScreen').HomeScreen },
  { key: 'login', groups: ['signedOut'], header: withoutMenu, getComponent: () => require('./screens/LoginScreen').LoginScreen },
  {
    key: 'codeValidate',
    groups: ['signedOut'],
    header: withoutMenu,
    getComponent: () => require('./screens/CodeValidateScreen').CodeValidateScreen,
  },
];
