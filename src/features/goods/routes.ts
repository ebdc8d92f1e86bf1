import { headerBack, headerOrders, headerText } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';
import type { ScreenName } from '@/navigation/screens';
import type { Goods } from '@/stores/goods/Goods';

declare module '@/navigation/route' {
  interface RouteParams {
    utilizedGoods: { backScreen: ScreenName; goods: readonly Goods[] };
  }
}

export const routes: FeatureRoute[] = [
  { key: 'goods', groups: ['drawer'], header: headerOrders(), getComponent: () => require('./screens/GoodsScreen').GoodsScreen },
  {
    key: 'cancelGoods',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/CancelGoodsScreen').CancelGoodsScreen,
  },
  {
    key: 'utilizedGoods',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/UtilizedGoodsScreen').UtilizedGoodsScreen,
  },
  {
    key: 'findGoodsBySHK',
    groups: ['drawer'],
    getComponent: () => require('./screens/FindGoodsBySHKScreen').FindGoodsBySHKScreen,
  },
  {
    key: 'findGoodsBySHKDetails',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/FindGoodsBySHKDetailsScreen').FindGoodsBySHKDetailsScreen,
  },
];
