import type { FeatureRoute } from '@/navigation/route';

export const routes: FeatureRoute[] = [
  { key: 'myPvz', groups: ['drawer'], getComponent: () => require('./screens/PickPointsScreen').PickPointsScreen },
];
