import type { FeatureRoute } from '@/navigation/route';

declare module '@/navigation/route' {
  interface RouteParams {
    GuaranteeFeeAgreementStep: { pickpointOrderId: number };
  }
}

export const routes: FeatureRoute[] = [];
