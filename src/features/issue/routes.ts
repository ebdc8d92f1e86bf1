import type { FeatureRoute } from '@/navigation/route';
import type { BuyerGroup } from '@/stores/goods/groupByBuyer';

declare module '@/navigation/route' {
  interface RouteParams {
    verifyGive: BuyerGroup;
    giveGoods: BuyerGroup;
    goodsRequestPayment: BuyerGroup;
  }
}

export const routes: FeatureRoute[] = [];
