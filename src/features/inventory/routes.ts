import { headerBack, headerText } from '@/navigation/headers/common';
import type { FeatureRoute, RouteHeader } from '@/navigation/route';

const headerInventory = (store: 'inventoryUiStore' | 'inventoryAuditUiStore'): RouteHeader => ({
  getComponent: () => require('./components/stocktaking/HeaderInventory').HeaderInventory,
  props: { store },
});

const inventory = (): typeof import('./screens/inventoryScreens') => require('./screens/inventoryScreens');
const audit = (): typeof import('./screens/auditScreens') => require('./screens/auditScreens');
const scanHeader = headerInventory('inventoryUiStore');
const auditScanHeader = headerInventory('inventoryAuditUiStore');

const stacked = (key: FeatureRoute['key'], header: FeatureRoute['header'], getComponent: FeatureRoute['getComponent']): FeatureRoute => ({
  key,
  groups: ['signedIn'],
  header,
  getComponent,
});

export const routes: FeatureRoute[] = [
  { key: 'inventory', groups: ['drawer'], getComponent: () => inventory().InventoryListScreen },
  stacked('inventoryGoods', headerBack(), () => inventory().InventoryScreen),
  stacked('scanInventoryGoods', scanHeader, () => inventory().ScanInventoryGoods),
  stacked('manualInventoryGoodsScan', scanHeader, () => inventory().ManualInventoryGoodsScan),
  stacked('scannedInventoryGoods', scanHeader, () => inventory().ScannedInventoryGoods),

  stacked('inventoryAudit', headerBack(), () => audit().InventoryAuditListScreen),
  stacked('inventoryAuditGoods', headerBack(), () => audit().InventoryAuditScreen),
  stacked('scanInventoryAuditGoods', auditScanHeader, () => audit().ScanInventoryAuditGoods),
  stacked('manualInventoryAuditGoodsScan', auditScanHeader, () => audit().ManualInventoryAuditGoodsScan),
  stacked('scannedInventoryAuditGoods', auditScanHeader, () => audit().ScannedInventoryAuditGoods),

  {
    key: 'hangingGoodsReport',
    groups: ['drawer'],
    getComponent: () => require('./screens/hanging/HangingGoodsReportScreen').HangingGoodsReportScreen,
  },
  stacked('boxCellHangingGoods', headerText(), () => require('./screens/hanging/BoxGoodsHangingScreen').BoxGoodsHangingScreen),
  stacked('hangingGoods', headerText(), () => require('./screens/hanging/HangingGoodsScreen').HangingGoodsScreen),

  stacked('boxActDiscrepancy', undefined, () => require('./screens/acts/BoxActDiscrepancyScreen').BoxActDiscrepancyScreen),
  stacked('goodsActDiscrepancy', headerText(), () => require('./screens/acts/GoodsActDiscrepancyScreen').GoodsActDiscrepancyScreen),
  stacked('actDiscrepancyScreen', headerText(), () => require('./screens/acts/ActDiscrepancyScreen').ActDiscrepancyScreen),
  stacked('actGoodsScreen', headerText(), () => require('./screens/acts/ActGoodsScreen').ActGoodsScreen),
];
