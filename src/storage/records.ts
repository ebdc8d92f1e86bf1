export enum SyncStatus {
  needSync = 'needSync',
  synced = 'synced',
}

export enum LEVEL {
  INFO = 'INFO',
  WARN = 'WARN',
  ERROR = 'ERROR',
}

/** A plain copy of all fields of a goods item. */
export interface StoredGoods {
  storeId: string;
  status?: string;
  pickPointId?: number;
  [field: string]: unknown;
}

export interface StoredCode {
  codeHashId: string;
  codeHash: string;
  buyerId: number | string;
  date: number;
}

export interface FailedAttemptsCounter {
  amount: number;
  /** The alert of the 200th failure has been sent. */
  isPushed: boolean;
  /** The newest version of the application that has tried the item. */
  frontendVersion: string;
  firstFallVersion: string;
  errorMessage?: string;
}

export interface QueryRequestItem {
  id: string;
  type: string;
  /** The point's id, not its external one. */
  pickPointId: number;
  created: number;
  baseUrl?: string;
  /** A record counts as a list of one. */
  args: object;
  failedAttemptsCounter?: FailedAttemptsCounter;
  /** Has failed in the current round. */
  skip: boolean;
  version: 'new' | 'old';
  /** Earlier versions named the goods store's operation that replays the item. */
  method?: string;
}

export interface RequestLogRecord {
  id: string;
  description: string;
  dateWithTime: string;
  date: string;
  url?: string;
  request: unknown;
  response?: unknown;
  level: LEVEL;
  count: number;
  /** A text, because a boolean cannot stand in an index. */
  isQueue: 'true' | 'false';
}

export interface LightLogRecord {
  group: string;
  /** The time of the latest entry; `updated` is the same as local text. */
  t: number;
  updated: string;
  logs: { text: string; date: string; payload?: unknown }[];
}

export interface BuyerCellRecord {
  id: string;
  externalPickPointId: number;
  buyerId?: number | string;
  buyerSid?: string;
  cell: number;
}

export interface JobRecord {
  id: string;
  created: number;
  type: string;
  executeDate: number;
  /** The store ids to delete. */
  payload?: string[];
}

export interface ReservedCellsRecord {
  pickPointId: number;
  poolSize: number;
  cells: number[];
  expiration: string | number;
}

/** What each table holds. */
export interface Records {
  goods: StoredGoods;
  codes: StoredCode;
  queries: QueryRequestItem;
  logs: RequestLogRecord;
  settings: { prop: string; value: unknown };
  buyerWithCells: BuyerCellRecord;
  goodsForAccept: StoredGoods;
  jobs: JobRecord;
  lightLog: LightLogRecord;
  reservedCells: ReservedCellsRecord;
}
