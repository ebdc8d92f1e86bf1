import type { DefectRecord, ReplaceGoodsRecord } from '@/api/requests/finance.types';
import { headerBack, headerText } from '@/navigation/headers/common';
import type { FeatureRoute, HeaderParams } from '@/navigation/route';
import type { StatusData } from './rules/defects';

declare module '@/navigation/route' {
  interface RouteParams {
    disputeGoodsScreen: (HeaderParams & { shouldUpdate?: boolean }) | undefined;
    disputeGoodDetails: { disputeGood: DefectRecord; statusData: StatusData };
    /** The replacement report knows a point by its external id. */
    replacesGoodsList: { pickPointId: number };
    replacesGoods: { pickPointId: number; goods: ReplaceGoodsRecord };
  }
}

export const routes: FeatureRoute[] = [
  {
    key: 'balanceScreen',
    groups: ['drawer'],
    header: { getComponent: () => require('./components/headers').HeaderBalance },
    getComponent: () => require('./screens/BalanceScreen').BalanceScreen,
  },
  {
    key: 'balanceGoodsScreen',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/BalanceGoodsListScreen').BalanceGoodsListScreen,
  },
  { key: 'payments', groups: ['drawer'], getComponent: () => require('./screens/PaymentsScreen').PaymentsScreen },
  {
    key: 'pickPointPayments',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/PickPointPaymentsScreen').PickPointPaymentsScreen,
  },
  { key: 'fines', groups: ['drawer'], getComponent: () => require('./screens/FinesScreen').FinesScreen },
  {
    key: 'tariffHistory',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/TariffHistoryScreen').TariffHistoryScreen,
  },
  {
    key: 'withdrawalScreen',
    groups: ['drawer'],
    header: { getComponent: () => require('./components/headers').HeaderWithdrawal },
    getComponent: () => require('./screens/WithdrawalScreen').WithdrawalScreen,
  },
  {
    key: 'withdrawalRequestScreen',
    groups: ['signedIn'],
    header: { getComponent: () => require('./components/headers').HeaderWithdrawalRequest },
    getComponent: () => require('./screens/WithdrawalRequestScreen').WithdrawalRequestScreen,
  },
  {
    key: 'disputeGoodsScreen',
    groups: ['drawer'],
    header: { getComponent: () => require('./components/headers').HeaderDisputeGoods },
    getComponent: () => require('./screens/DisputeGoodsScreen').DisputeGoodsScreen,
  },
  {
    key: 'disputeGoodDetails',
    groups: ['signedIn'],
    header: { getComponent: () => require('./components/headers').HeaderDisputeGoodDetails },
    getComponent: () => require('./screens/DisputeGoodDetailsScreen').DisputeGoodDetailsScreen,
  },
  {
    key: 'replacesGoodsPickPoints',
    groups: ['drawer'],
    getComponent: () => require('./screens/ReplacesGoodsPickPointsScreen').ReplacesGoodsPickPointsScreen,
  },
  {
    key: 'replacesGoodsList',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ReplacesGoodsListScreen').ReplacesGoodsListScreen,
  },
  {
    key: 'replacesGoods',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ReplacesGoodsScreen').ReplacesGoodsScreen,
  },
];
