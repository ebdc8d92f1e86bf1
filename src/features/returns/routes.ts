import type { FeatureRoute } from '@/navigation/route';
import type { TransferboxAction } from '@/stores/enums';

declare module '@/navigation/route' {
  interface RouteParams {
    transfer: { boxId: number };
    /** `boxAmount` is the count of cardboard. */
    scanReturnBox: { type: TransferboxAction; boxAmount?: number };
  }
}

export const routes: FeatureRoute[] = [];
