import type { FeatureRoute } from '@/navigation/route';

declare module '@/navigation/route' {
  interface RouteParams {
    GuaranteeFeeAgreementStep: { pickpointOrderId: number };
  }
}

declare module '@/navigation/route' {
  interface RouteParams {
    /** `removalTime` is the seconds left to pay, 0 when unknown. */
    orderStatusView: HeaderParams & { orderId: number; removalTime?: number };
  }
}

export const routes: FeatureRoute[] = [];
