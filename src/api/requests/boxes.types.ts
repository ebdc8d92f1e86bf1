import type {
  AutoWriteOffSkReason,
  CellBoxType,
  DefectType,
  GoodsStatus,
  RepackPackage,
  TransferboxType,
  USER_PERMISSION,
} from '@/stores/enums';
import type { ExpectedBoxRecord, GoodsRecord } from './goods.types';

interface PersonName {
  firstName?: string;
  lastName?: string;
  middleName?: string;
}

export interface TransferboxRecord {
  id: number;
  boxCode: number;
  type?: TransferboxType;
  created?: string;
  closed?: string | null;
  createdBy?: PersonName & {
    userId?: number;
    name?: string;
    owner?: string;
    phone?: number;
    roles?: { permission: USER_PERMISSION; pickpointId: number }[] | null;
  };
  goodsCount?: number;
  shipmentId?: number;
  countBox?: number;
}

/** An added box needs the point; a created one, its label. */
export interface NewTransferbox {
  type: TransferboxType;
  boxCount?: number;
  pickPointId?: number;
  boxCode?: number | string;
  scannedCode?: string;
}

export interface Repacking {
  goodsId: number;
  goodsSticker: string;
  newGoodsSticker: string;
  /** "TRBX" and the box code. */
  tareSticker: string;
  repackPackage: RepackPackage;
}

export interface BuyerGoodsRecord {
  shk?: number;
  sticker?: number | string;
  /** JSON text. */
  info?: string;
  vendorCode?: number;
  statusUpdated?: string;
  buyer?: { phone?: number | string };
}

export interface DefectMarkRecord {
  comment?: string;
  photos?: string[];
  defectType?: number;
}

export interface Defect {
  type: DefectType;
  searchCode?: string;
  scannedCode?: string;
  comment?: string;
  photos?: string[];
  defectTypeId?: number;
}

export interface FoundGoodsRecord {
  /** The claim's `files` are JSON text. */
  good: GoodsRecord & { goodDeclineClaim?: { status?: string; type?: string; description?: string; files?: string } | null };
  statusHistory?: { dt: string; statusName: string; fullName: string; phone: number | string }[];
}

export interface InventoryRecord {
  id: number;
  pickpointId: number;
  employeeId?: number;
  created: string;
  finished?: string | null;
  lastCheckDate?: string | null;
  totalGoods?: number;
  foundGoods?: number;
  foundOtherGoods?: number;
  notFoundGoods?: number;
}

export interface InventoryGoodsRecord {
  id: number;
  inventoryId: number;
  goodsId: number;
  status: number;
  statusDate?: string;
  employeeId?: number;
  description?: string;
  cell?: number;
  shkCode?: number;
  sticker?: number | string;
  vendorCode?: number;
  picsCnt?: number;
  name?: string;
  brand?: string;
  goodsSize?: string;
  noReturn?: boolean;
  price?: number;
  /** The numeric code. */
  currency?: number;
  /** In audits only. */
  mark?: boolean;
}

export interface InventoryAnswer {
  inventory?: InventoryRecord;
  goodsInventories?: InventoryGoodsRecord[];
}

export interface DivergenceBoxRecord extends ExpectedBoxRecord {
  id?: number;
  dstPickpointID: number;
}

export interface ActRecord {
  id: number;
  boxIds: number[];
  created: string;
  /** JSON text of a list of `ActFile`. */
  actualUrls?: string | null;
}

export interface ActFile {
  url: string;
  type: 'photo' | 'video';
}

export interface LostGoods {
  itemUid?: string;
  modelCode?: number;
  price?: number;
  rid?: number | string;
  shk?: number;
  vendorCode?: number;
  buyerId?: number;
}

export interface DivergenceGoodsRecord extends LostGoods, Pick<GoodsRecord, 'excise' | 'status' | 'info'> {
  id: number;
  sticker?: number | string;
  isDivergence?: boolean;
}

// The records of hanging goods are described without their sums: `fromKopecks` adds those.

export interface HangingPointRecord {
  /** The external id. */
  pickpointId: number;
  address: string;
  currency: string;
  holdShkCount?: number;
  addShkCount?: number;
  expiredShkCount?: number;
  expiringShkCount?: number;
  notAcceptedShkCount?: number;
}

export interface HangingReport extends HangingPointRecord {
  pickpoints?: HangingPointRecord[] | null;
  paymentsSuspended?: boolean;
}

export interface HangingEntryRecord {
  id: number | string;
  type: CellBoxType;
  scannedCode: string;
  cell?: number;
  currency: string;
  holdDate?: string;
  onHoldDate?: string;
  addDate?: string;
}

export interface HangingHistoryRecord {
  id: number;
  statusDescription: string;
  statusUpdated: string;
  employee?: PersonName;
}

export interface HangingGoodsRecord extends HangingHistoryRecord, Pick<GoodsRecord, 'vendorCode' | 'cell' | 'info'> {
  type?: CellBoxType;
  status: GoodsStatus;
  shk: number;
  scannedCode: string;
  currency: string;
  description?: string;
  days?: number;
  /** 0 without a dispute. */
  ticketId?: number;
  reason?: AutoWriteOffSkReason;
}
