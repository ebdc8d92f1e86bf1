import { featureRoutes } from './features';
import type { FeatureRoute } from './route';

export const allRoutes: FeatureRoute[] = [
  { key: 'drawer', groups: ['signedIn'], header: false, getComponent: () => require('./drawer/DrawerNavigator').DrawerNavigator },
  ...featureRoutes,
];
