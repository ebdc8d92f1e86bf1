import { Screens } from '@/navigation/screens';
import { InventoryAuditGoodsItem } from '../components/stocktaking/InventoryGoodsItem';
import { MarkControl } from '../components/stocktaking/MarkControl';
import { UnsavedReport } from '../components/stocktaking/UnsavedReport';
import { GoodsScreen } from './stocktaking/GoodsScreen';
import { ListScreen } from './stocktaking/ListScreen';
import { ManualScanScreen } from './stocktaking/ManualScanScreen';
import { ScannedScreen } from './stocktaking/ScannedScreen';
import { ScanScreen } from './stocktaking/ScanScreen';
import type { Stocktaking } from './stocktaking/Stocktaking';

const audit: Stocktaking = {
  store: 'inventoryAuditUiStore',
  routes: {
    goods: Screens.inventoryAuditGoods,
    scan: Screens.scanInventoryAuditGoods,
    manual: Screens.manualInventoryAuditGoodsScan,
    scanned: Screens.scannedInventoryAuditGoods,
  },
  GoodsRow: InventoryAuditGoodsItem,
  AfterFinish: UnsavedReport,
};

export const InventoryAuditListScreen = () => <ListScreen kind={audit} />;
export const InventoryAuditScreen = () => <GoodsScreen kind={audit} />;
export const ScanInventoryAuditGoods = () => <ScanScreen kind={audit} />;
export const ManualInventoryAuditGoodsScan = () => <ManualScanScreen kind={audit} />;
export const ScannedInventoryAuditGoods = () => (
  <ScannedScreen kind={audit}>
    <MarkControl />
  </ScannedScreen>
);
