import type { FeatureRoute } from '@/navigation/route';

export const routes: FeatureRoute[] = [
  {
    key: 'registration',
    groups: ['registration', 'signedIn'],
    getComponent: () => require('./screens/RegistrationScreen').RegistrationScreen,
  },
];
