import type { Courier, CourierProduct } from '@/api/requests/goods.types';
import { headerBack, headerFindUser, headerOrder, headerTitle } from '@/navigation/headers/common';
import type { FeatureRoute, RouteHeader } from '@/navigation/route';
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

const headerCourier: RouteHeader = { getComponent: () => require('./components/courier/HeaderCourier').HeaderCourier };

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
  {
    key: 'giveGoodsCourier',
    groups: ['signedIn'],
    header: headerCourier,
    getComponent: () => require('./screens/GiveGoodsCourier').GiveGoodsCourier,
  },
  {
    key: 'giveGoodsCourierCellList',
    groups: ['signedIn'],
    header: headerCourier,
    getComponent: () => require('./screens/GiveGoodsCourierCellList').GiveGoodsCourierCellList,
  },
  {
    key: 'giveGoodsCourierInfoScreen',
    groups: ['signedIn'],
    header: false,
    getComponent: () => require('./screens/GiveGoodsCourierInfoScreen').GiveGoodsCourierInfoScreen,
  },
  {
    key: 'giveGoodsCourierFinishScreen',
    groups: ['signedIn'],
    header: headerTitle(),
    getComponent: () => require('./screens/GiveGoodsCourierFinishScreen').GiveGoodsCourierFinishScreen,
  },
];
