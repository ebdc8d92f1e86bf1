import type { Courier, CourierProduct } from '@/api/requests/goods.types';
import type { FeatureRoute } from '@/navigation/route';
import type { BuyerGroup } from '@/stores/goods/groupByBuyer';

declare module '@/navigation/route' {
  interface RouteParams {
    verifyGive: BuyerGroup;
    giveGoods: BuyerGroup;
    goodsRequestPayment: BuyerGroup;
    giveGoodsCourier: Courier;
    giveGoodsCourierCellList: { cell: number };
    giveGoodsCourierInfoScreen: { good: CourierProduct };
  }
}

export const routes: FeatureRoute[] = [
  { key: 'gradeUsers', groups: ['drawer'], getComponent: () => require('./screens/GradeUsersScreen').GradeUsersScreen },
];
