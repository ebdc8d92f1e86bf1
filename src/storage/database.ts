import { openSql } from '@/platform/sqlite';
import type { Sql, Statement } from '@/platform/sqlite.types';
import type { Records } from './records';
import { type Layout, recreate, Table, upgrade } from './table';

export { PP_ID_TO_LAST_DATE } from './keyValue';
export { LEVEL, SyncStatus } from './records';

const FILE = 'PickPointDatabase.sqlite';

/** Raise it with every new table or index. Version 25 lacked `reservedCells`; 26 had the same tables as this one. */
const VERSION = 28;

const SCHEMA = {
  goods: ['storeId', 'itemUid', 'shkCode', 'pickPointId', 'status'],
  codes: ['codeHashId', 'codeHash', 'buyerId', 'date'],
  queries: ['id', 'pickPointId', 'created', 'type'],
  logs: ['id', 'dateWithTime', 'date', 'description', 'level', 'request', 'count', 'isQueue'],
  settings: ['prop', 'value'],
  buyerWithCells: ['id', 'buyerSid', 'buyerId', 'cell', 'externalPickPointId'],
  goodsForAccept: ['storeId', 'itemUid', 'shkCode', 'stickerCode', 'extBarcode', 'zlItem', 'pickPointId', 'status', 'transferBoxId'],
  jobs: ['id', 'created', 'executeDate', 'type'],
  lightLog: ['group', 'updated', 't'],
  reservedCells: ['pickPointId'],
} as const satisfies { [Name in keyof Records]: Layout<keyof Records[Name] & string> };

let mayOpen: Promise<unknown> = Promise.resolve();
let opening: Promise<Sql> | undefined;

/** Operations wait until then, so that loading the driver takes no time from something more urgent. */
export function openDatabaseAfter(moment: Promise<unknown>) {
  mayOpen = moment;
}

async function open() {
  await mayOpen;
  const file = await openSql(FILE);
  await upgrade(file, VERSION, SCHEMA);
  return file;
}

/** The first operation opens the file. When that fails, the next one tries again. */
function opened() {
  opening ??= open().catch((error) => {
    opening = undefined;
    throw error;
  });
  return opening;
}

const sql: Sql = {
  all: async <R>(...statement: Statement) => (await opened()).all<R>(...statement),
  batch: async (statements) => (await opened()).batch(statements),
};

const table = <Name extends keyof Records>(name: Name) =>
  new Table<Records[Name], (typeof SCHEMA)[Name][number]>(sql, name, SCHEMA[name][0]);

/** Outlives sign-outs and restarts. In a browser's second tab its operations wait until the first tab closes: no screen may wait for one. */
export class PickPointDatabase {
  static db = new PickPointDatabase();

  readonly goods = table('goods');
  readonly codes = table('codes');
  readonly queries = table('queries');
  readonly logs = table('logs');
  readonly settings = table('settings');
  readonly buyerWithCells = table('buyerWithCells');
  readonly goodsForAccept = table('goodsForAccept');
  readonly jobs = table('jobs');
  readonly lightLog = table('lightLog');
  readonly reservedCells = table('reservedCells');

  /** Deletes everything. Earlier instances stay usable: all share the one file. */
  static async reInit() {
    await recreate(sql, VERSION, SCHEMA);
    PickPointDatabase.db = new PickPointDatabase();
  }
}

export const { db } = PickPointDatabase;
