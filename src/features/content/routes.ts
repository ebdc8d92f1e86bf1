import { headerTitle } from '@/navigation/headers/common';
import type { FeatureRoute, HeaderParams } from '@/navigation/route';

declare module '@/navigation/route' {
  interface RouteParams {
    /** With `finish` the last button runs it, and nothing is signed. */
    offer: (HeaderParams & { links?: string[]; titles?: string[]; finish?: () => unknown }) | undefined;
  }
}

export const routes: FeatureRoute[] = [
  {
    key: 'offer',
    groups: ['registration', 'signedIn'],
    header: headerTitle(),
    getComponent: () => require('./screens/OfferScreen').OfferScreen,
  },
];
