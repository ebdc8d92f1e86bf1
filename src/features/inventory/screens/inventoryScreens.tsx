import { Screens } from '@/navigation/screens';
import { InventoryGoodsItem } from '../components/stocktaking/InventoryGoodsItem';
import { InventoryModal } from '../components/stocktaking/InventoryModal';
import { GoodsScreen } from './stocktaking/GoodsScreen';
import { ListScreen } from './stocktaking/ListScreen';
import { ManualScanScreen } from './stocktaking/ManualScanScreen';
import { ScannedScreen } from './stocktaking/ScannedScreen';
import { ScanScreen } from './stocktaking/ScanScreen';
import type { Stocktaking } from './stocktaking/Stocktaking';

const inventory: Stocktaking = {
  store: 'inventoryUiStore',
  routes: {
    goods: Screens.inventoryGoods,
    scan: Screens.scanInventoryGoods,
    manual: Screens.manualInventoryGoodsScan,
    scanned: Screens.scannedInventoryGoods,
  },
  GoodsRow: InventoryGoodsItem,
  AfterFinish: InventoryModal,
};

export const InventoryListScreen = () => <ListScreen kind={inventory} />;
export const InventoryScreen = () => <GoodsScreen kind={inventory} />;
export const ScanInventoryGoods = () => <ScanScreen kind={inventory} />;
export const ManualInventoryGoodsScan = () => <ManualScanScreen kind={inventory} />;
export const ScannedInventoryGoods = () => <ScannedScreen kind={inventory} />;
