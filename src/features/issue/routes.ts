import type { Courier, CourierProduct } from '@/api/requests/goods.types';
import { headerBack, headerFindUser, headerOrder } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';
import { Screens } from '@/navigation/screens';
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
  {
    key: 'findUserScreen',
    groups: ['signedIn'],
    header: headerFindUser(),
    getComponent: () => require('./screens/FindUserScreen').FindUserScreen,
  },
  {
    key: 'verifyGive',
    groups: ['signedIn'],
    header: headerOrder(),
    getComponent: () => require('./screens/VerifyGiveScreens').VerifyGiveScreens,
  },
  {
    key: 'goodsRequestPayment',
    groups: ['signedIn'],
    header: headerBack({ screen: Screens.goods }),
    getComponent: () => require('./screens/GoodsRequestPayment').GoodsRequestPayment,
  },
  {
    key: 'giveGoods',
    groups: ['signedIn'],
    header: headerOrder({ isRemoveFromSuspend: true }),
    getComponent: () => require('./screens/GiveGoodsScreen').GiveGoodsScreen,
  },
  {
    key: 'excludeFromDeliveryScan',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ExcludeFromDeliveryScanScreen').ExcludeFromDeliveryScanScreen,
  },
  {
    key: 'updateBuyerCodeScreen',
    groups: ['signedIn'],
    header: headerFindUser(),
    getComponent: () => require('./screens/UpdateBuyerCodeScreen').UpdateBuyerCodeScreen,
  },
  { key: 'deliveryFinished', groups: ['signedIn'], getComponent: () => require('./screens/DeliveryFinishedScreen').DeliveryFinishedScreen },
  { key: 'gradeUsers', groups: ['drawer'], getComponent: () => require('./screens/GradeUsersScreen').GradeUsersScreen },
];
