export type Permission = 'PERM_NONE' | 'PERM_EMPLOYEE' | 'PERM_OWNER' | 'PERM_FIRM_EMPLOYEE' | 'PERM_FIRM_OWNER' | 'PERM_AUDITOR';
export type Role = { pickpoint_id: number; permission: Permission; is_owner: boolean };

/** Records are kept in their wire form, so a test changes exactly what the application will read. */
export type UserRecord = {
  user_id: number;
  phone: number;
  name: string;
  first_name: string;
  last_name: string;
  middle_name: string;
  country: string;
  owner: 'ROLE_NONE' | 'ROLE_ACCEPTED' | 'ROLE_NOT_ACCEPTED';
  roles: Role[];
  last_push_id: number;
  [key: string]: unknown;
};

export type User = {
  record: UserRecord;
  flags: Record<string, boolean>;
  companies: Record<string, unknown>[];
  /** Of an owner, over all points. */
  rating?: number;
};

export type PointRecord = { id: number; external_id: number; name: string; shard: number; shk_limit: number; [key: string]: unknown };

export type BuyerRecord = { user_id: number; user_sid: string; name: string; mobile: number };

/** The QR code of a buyer is the id and both codes, joined by "_". The older check takes the first code, the newer the second. */
export type Buyer = { record: BuyerRecord; codes: [older: number, newer: number] };

export type GoodsStatus =
  | 'GOODS_ONWAY'
  | 'GOODS_READY'
  | 'GOODS_CANCEL'
  | 'GOODS_DECLINED'
  | 'GOODS_RECIEVED'
  | 'GOODS_RETURN_AFTER_RECEIVED'
  | 'GOODS_RETURNED'
  | 'GOODS_ACCEPT_ERROR'
  | 'GOODS_COURIER_CHECKING'
  | 'GOODS_COURIER'
  | 'GOODS_NONE';

export type GoodsRecord = {
  id: number;
  item_uid: string;
  /** Decoded: "555" for the sticker `*isC`. */
  scanned_code: string;
  /** An item that is expected and not yet accepted is "GOODS_ONWAY". */
  status: GoodsStatus;
  status_updated: string;
  buyer: BuyerRecord;
  cell: number;
  price: number;
  payment_type: 'PAYMENT_UNKNOWN' | 'PAYMENT_BY_CARD';
  is_paid: boolean;
  /** Bit 2: never goes back, so a refused item is utilised. Bit 3: must be paid before the issue. */
  sale_conditions: number;
  try_on: boolean;
  mark: string;
  [key: string]: unknown;
};

export type ChargeOutcome = { status: `DP_${string}`; reason?: string };
/** Collects the orders of several buyers, which wait in cells of their own. */
export type Courier = { goods: GoodsRecord[]; stage: 'expected' | 'checkedIn' | 'confirmed' };

/** A box on its way to a point. Its goods name it in `transfer_box_id`. */
export type IncomingBox = {
  boxID: number;
  ttnid: number;
  status: 'OnTheWay' | 'WasDelivered' | 'BoxAccepted' | 'Divergence';
  goodsCount: number;
  /** Until when it is to be accepted. */
  arrivaled: string;
  activated: string | null;
};

export const RETURN_BOX_TYPES = ['BOX_RETURN_BY_CLIENT', 'BOX_WRONG_DELIVERY', 'BOX_CARDBOARD_RETURN'] as const;
export type ReturnBoxType = (typeof RETURN_BOX_TYPES)[number];

/** A box that leaves the point. Its goods are the returned ones that name it in `transfer_box_id`. */
export type ReturnBoxRecord = {
  id: number;
  box_code: number;
  type: ReturnBoxType;
  created: string;
  closed: string | null;
  created_by: object;
  shipment_id: number;
  count_box: number;
};

export type DefectClaim = { scanned_code: string; comment: string; photos: string[]; type: string; defect_type?: number };

export type Point = {
  record: PointRecord;
  /** Per cent of `shk_limit` that buyers have ordered today. */
  workload: number;
  signboard?: { signboard_format: string; signboard_size?: string };
  /** A change of owner that waits for its code. */
  handover?: { token: string; to: User };
  /** By `item_uid`. */
  goods: Map<string, GoodsRecord>;
  /** The cell of each buyer, by the buyer's id as text. */
  cells: Map<string, number>;
  /** By id. */
  returnBoxes: Map<number, ReturnBoxRecord>;
  /** By the id in their QR code, as text. */
  couriers: Map<string, Courier>;
  incomingBoxes: Map<number, IncomingBox>;
  flags: { disabled_offline_accept: boolean; is_returns_verification_enabled: boolean; dynamics: Record<string, boolean> };
};

export type OrderRecord = {
  id: number;
  status: string;
  deleted: string | null;
  comments: { comment: string; dt: string; send_by: string }[];
  /** JSON text. */
  actual_urls: string;
  [key: string]: unknown;
};

/** An order to open a point. `payBefore` ends the wait for its guarantee fee. */
export type Order = { ownerId: number; record: OrderRecord; payBefore?: number };

/** A file on its way in. Once it is whole, `bytes` takes the place of the chunks. */
export type Upload = {
  uuid: string;
  name: string;
  entityType: number;
  entityId?: number | string;
  chunks: string[];
  received: number;
  bytes?: Buffer;
};

/** `source` names the history that lists it: the main API's or the push node's. */
export type Notice = { id: number; userId: number; source: 'main' | 'push'; title: string; message: string; time: string };

/** One signed-in device. Its tokens all end with it. */
export type Session = { userId: number; deviceUuid: string; active: boolean };

export type QrSignIn = { code: string; device_uuid: string; request_id: string };

/** A token from sign-in names no point; one from a switch names the point it was given for. */
export type Token = {
  kind: 'access' | 'refresh' | 'ws';
  session: Session;
  pointId?: number;
  /** An access token that serves as the socket's token too. */
  opensSocket?: boolean;
};

export function emptyState() {
  return {
    lastId: 1_000_000,
    /** By their id as text: the sid where there is one. */
    buyers: new Map<string, Buyer>(),
    /** How the next charges end, first one first; after these they succeed. */
    chargeOutcomes: [] as ChargeOutcome[],
    users: new Map<number, User>(),
    points: new Map<number, Point>(),
    orders: new Map<number, Order>(),
    uploads: new Map<string, Upload>(),
    notices: [] as Notice[],
    /** By `item_uid`. */
    defects: new Map<string, DefectClaim>(),
    tokens: new Map<string, Token>(),
    /** Sign-ins that wait for their code: login token → phone. */
    logins: new Map<string, number>(),
    /** What the device that waits to be signed in by another one shows as its QR code. */
    qrSignIn: undefined as QrSignIn | undefined,
    signIn: { code: '123456', codeInAnswer: false },
    /** The two leading digits and the last one frame the version: 3.49.0 is 1034900. */
    versions: { android_actual: 1034900, android_min: 1030000, ios_actual: 1034900, ios_min: 1030000 },
    /** What devices have reported about their offline queues. */
    queueReports: { alerts: [] as string[], snapshots: [] as { pickpoint_id: number; items: unknown[] }[] },
    appSettings: {} as Record<string, unknown>,
  };
}

export type State = ReturnType<typeof emptyState>;

export const nextId = (state: State) => ++state.lastId;
