import { headerBack } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';

export const routes: FeatureRoute[] = [
  {
    key: 'requestsListScreen',
    groups: ['every'],
    header: headerBack(),
    getComponent: () => require('./requests/RequestsListScreen').RequestsListScreen,
  },
];
