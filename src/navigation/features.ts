import { routes as kitRoutes } from '@/Components/routes';
import { modals as devModals } from '@/dev/modals';
import { routes as devRoutes } from '@/dev/routes';
import { routes as acceptanceRoutes } from '@/features/acceptance/routes';
import { routes as accountRoutes } from '@/features/account/routes';
import { routes as contentRoutes } from '@/features/content/routes';
import { modals as financeModals } from '@/features/finance/modals';
import { routes as financeRoutes } from '@/features/finance/routes';
import { modals as goodsModals } from '@/features/goods/modals';
import { routes as goodsRoutes } from '@/features/goods/routes';
import { routes as inventoryRoutes } from '@/features/inventory/routes';
import { routes as issueRoutes } from '@/features/issue/routes';
import { modals as ordersModals } from '@/features/orders/modals';
import { routes as ordersRoutes } from '@/features/orders/routes';
import { modals as pickpointManagementModals } from '@/features/pickpoint-management/modals';
import { routes as pickpointManagementRoutes } from '@/features/pickpoint-management/routes';
import { modals as pickpointsModals } from '@/features/pickpoints/modals';
import { routes as pickpointsRoutes } from '@/features/pickpoints/routes';
import { modals as returnsModals } from '@/features/returns/modals';
import { routes as returnsRoutes } from '@/features/returns/routes';
import { modals as sessionModals } from '@/features/session/modals';
import { routes as sessionRoutes } from '@/features/session/routes';
import { routes as staffRoutes } from '@/features/staff/routes';
import { routes as statisticsRoutes } from '@/features/statistics/routes';
import { modals as ticketsModals } from '@/features/tickets/modals';
import { routes as ticketsRoutes } from '@/features/tickets/routes';
import type { FeatureModals, FeatureRoute } from './route';

export const featureRoutes: FeatureRoute[] = [
  ...kitRoutes,
  ...devRoutes,
  ...acceptanceRoutes,
  ...accountRoutes,
  ...contentRoutes,
  ...financeRoutes,
  ...goodsRoutes,
  ...inventoryRoutes,
  ...issueRoutes,
  ...ordersRoutes,
  ...pickpointManagementRoutes,
  ...pickpointsRoutes,
  ...returnsRoutes,
  ...sessionRoutes,
  ...staffRoutes,
  ...statisticsRoutes,
  ...ticketsRoutes,
];

export const allModals: FeatureModals = {
  ...devModals,
  ...financeModals,
  ...goodsModals,
  ...ordersModals,
  ...pickpointManagementModals,
  ...pickpointsModals,
  ...returnsModals,
  ...sessionModals,
  ...ticketsModals,
};
