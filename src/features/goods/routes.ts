import { headerOrders } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';

export const routes: FeatureRoute[] = [
  { key: 'goods', groups: ['drawer'], header: headerOrders(), getComponent: () => require('./screens/GoodsScreen').GoodsScreen },
];
