import { headerBack, headerText } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';
import { type ScreenName, Screens, Titles } from '@/navigation/screens';
import { TransferboxAction } from '@/stores/enums';

declare module '@/navigation/route' {
  interface RouteParams {
    transfer: { boxId: number; backPage?: ScreenName };
    /** `boxAmount` is the count of cardboard. */
    scanReturnBox: { type: TransferboxAction; boxAmount?: number };
    repkgScanScreen: { type: 'goods' | 'box' };
  }
}

export const routes: FeatureRoute[] = [
  {
    key: 'transfer',
    groups: ['signedIn'],
    header: { getComponent: () => require('./components/HeaderScanReturnBox').HeaderScanReturnBox },
    initialParams: { boxId: 0 },
    getComponent: () => require('./screens/TransferScreen').TransferScreen,
  },
  {
    key: 'scanReturnBox',
    groups: ['signedIn'],
    header: headerBack(),
    initialParams: { type: TransferboxAction.scan },
    getComponent: () => require('./screens/ScanReturnBoxScreen').ScanReturnBoxScreen,
  },
  {
    key: 'returnFromClient',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ReturnFromClient').ReturnFromClient,
  },
  {
    key: 'scanReturn',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ScanReturnScreen').ScanReturnScreen,
  },
  {
    key: 'manualReturnForm',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ManualReturnFormScreen').ManualReturnFormScreen,
  },
  {
    key: 'returnFinished',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ReturnFinishedScreen').ReturnFinishedScreen,
  },
  {
    key: 'scanReturnClientQRCode',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ScanReturnClientQRCode').ScanReturnClientQRCode,
  },
  {
    key: 'returnGoodsList',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ReturnGoodsListScreen').ReturnGoodsListScreen,
  },
  {
    key: 'returnsVerification',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ReturnsVerificationScreen').ReturnsVerificationScreen,
  },
  {
    key: 'returnsValidateScan',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ReturnsValidateScanScreen').ReturnsValidateScanScreen,
  },
  {
    key: 'returnsValidateScanManual',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ReturnsValidateScanManualScreen').ReturnsValidateScanManualScreen,
  },
  {
    key: 'repkgScreen',
    groups: ['signedIn'],
    header: headerText(),
    initialParams: { title: Titles[Screens.repkgScreen] },
    getComponent: () => require('./screens/RepkgScreen').RepkgScreen,
  },
  {
    key: 'repkgScanScreen',
    groups: ['signedIn'],
    header: headerBack(),
    initialParams: { type: 'goods' },
    getComponent: () => require('./screens/RepkgScanScreen').RepkgScanScreen,
  },
];
