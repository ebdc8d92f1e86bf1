import type {
  DefectMarkStatus,
  DeliveryPayStatus,
  GoodsDataStatus,
  GoodsStatus,
  Pay,
  PaymentType,
  PaymentTypeValue,
  Reasons,
  TransferBoxStatuses,
} from '@/stores/enums';

type CamelKey<Key> = Key extends `${infer Head}_${infer Tail}` ? `${Head}${Capitalize<CamelKey<Tail>>}` : Key;
type Camel<T> = T extends object ? { [Key in keyof T as CamelKey<Key>]: Camel<T[Key]> } : T;

export type BuyerId = number | string;

/** A goods item as the server writes it. Any key may be missing. */
export interface GoodsDTO {
  id?: number;
  rid?: number;
  shk_code?: number;
  sticker_code?: number;
  barcode?: string;
  excise?: string;
  vendor_code?: number;
  model_code?: number;
  buyer?: { user_id?: number; user_sid?: string; name?: string; mobile?: number } | null;
  delivery?: string;
  status?: GoodsStatus;
  ext_barcode?: string;
  cell?: number;
  office_destination?: string;
  price?: number;
  info?: {
    name?: string;
    color?: string;
    brand?: string;
    goods_size?: string;
    no_return?: boolean;
    pics_cnt?: number;
    adult?: boolean;
    parent_id?: number;
  } | null;
  status_updated?: string;
  payment_type?: PaymentType;
  payment_type_value?: PaymentTypeValue;
  scanned_code?: string;
  currency?: string;
  need_trust_sign?: boolean;
  trust_sign_equation?: string;
  transfer_box_id?: number;
  sm_id?: number;
  try_on?: boolean;
  item_uid?: string;
  sale_conditions?: number;
  zl_item?: string;
  mark?: DefectMarkStatus;
  is_paid?: boolean;
  need_payment_for_giveout?: boolean;
}

/** The same with camelCase keys, which are the field names of `Goods`. */
export type GoodsRecord = Camel<GoodsDTO>;

export interface GoodsFilter {
  status?: GoodsStatus;
  updatedFrom?: string;
  updatedTo?: string;
  orderField?: string;
  sortDesc?: boolean;
  lastId?: number;
}

export interface GoodsSearch {
  /** The code as it was scanned or typed. */
  shkId: string;
  manual?: boolean;
  phone?: number | string;
  transferboxId?: number;
}

export interface GoodsInfoAnswer {
  data?: GoodsDTO;
  status?: GoodsDataStatus;
  claim_comment?: string;
  defect_claim_approved?: boolean;
}

export interface PointFlags {
  disabled_offline_accept?: boolean;
  is_returns_verification_enabled?: boolean;
  dynamics?: { is_return_after_received_enabled?: boolean; disable_mobile_realization?: boolean; disable_old_inventarization?: boolean };
}

export interface BuyerCodeHashes {
  buyerId?: number;
  buyerSid?: string;
  dateCodeHash: { codeHash: string; date: string }[];
}

export interface GoodsAcceptance {
  shard: number;
  goodsSearchCode: string;
  manual?: boolean;
  boxCode?: string | number;
  cell?: number;
  /** In seconds. */
  unixTimestamp?: number;
  itemUid?: string;
}

export interface BoxAcceptance {
  boxId: string;
  itemUid?: string;
  cell?: number;
  /** In milliseconds. */
  unixTimestamp: number;
}

export interface BoxRecord {
  boxID: number;
  goodsCount?: number;
  activated?: string;
}

export interface ExpectedBoxRecord extends BoxRecord {
  status: TransferBoxStatuses;
  ttnid: number;
  arrivaled?: string;
}

export interface AcceptedBox {
  box?: BoxRecord;
  goods?: GoodsRecord;
}

export interface BuyerCodeCheck {
  buyerId: BuyerId;
  buyerCode: number;
}

export interface TryOnChange {
  itemUids: readonly string[];
  buyerCode?: number | null;
  /** In milliseconds. */
  unixDeliveryTimestamp: number;
}

export interface PackageCounts {
  largePackageCount?: number;
  mediumPackageCount?: number;
  smallPackageCount?: number;
  xSmallPackageCount?: number;
}

export interface Delivery extends PackageCounts {
  buyerCode: number | null;
  deliveryIds: readonly number[];
  declineIds: readonly number[];
  deliveryItemUids: readonly string[];
  declineItemUids: readonly string[];
}

export interface OfflineDelivery extends Omit<Delivery, 'deliveryIds' | 'declineIds'> {
  /** In milliseconds. */
  unixDeliveryTimestamp: number;
  isManualUserCodeInput?: boolean;
}

export interface Prepayment {
  buyerCode: number | null;
  buyerId?: number | null;
  buyerSid?: string;
}

export interface ItemPayStatus {
  itemUid: string;
  pay: Pay;
  error?: string;
}

export interface ChargeResult {
  status?: DeliveryPayStatus;
  reason?: string;
  payStatus?: ItemPayStatus[] | null;
}

export interface PackageRecord {
  goodsName: string;
  nmId: number;
  size: string;
  /** In kopecks. */
  price: number;
}

export interface UserToGradeRecord {
  id: number;
  name: string;
  phone: number | string;
  created: string;
}

export interface GradeBody {
  delivery_decline_id: number;
  stars: number;
  comment: string;
  reasons: readonly Reasons[];
}

/** The id goes back as the courier's QR code held it. */
export interface Courier {
  courier_id: number | string;
}

export interface CourierProduct {
  item_uid: string;
  cell?: number | null;
  price?: number;
  price_ru?: number;
  currency_id?: number;
  shk_code?: number | string;
  info?: { nm_id?: number; pics_cnt?: number; brand?: string; name?: string; size?: string; color?: string };
}
