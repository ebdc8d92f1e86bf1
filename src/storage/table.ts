import type { Sql, Statement } from '@/platform/sqlite.types';

export type Key = string | number;
/** The primary key, then the indexes. */
export type Layout<Field extends string = string> = readonly [key: Field, ...indexes: Field[]];

const RECORDS_PER_STATEMENT = 1000;
const quoted = (name: string) => `"${name}"`;
const pathOf = (field: string) => `$."${field}"`;
/** Only texts and numbers are keys, so any other value leaves the record out of the index. */
const indexKey = (field: string) =>
  `CASE WHEN json_type(value,'${pathOf(field)}') IN ('text','integer','real') THEN value->>'${pathOf(field)}' END`;

const KEY_LIST = 'IN (SELECT value FROM json_each(?))';

interface Range {
  table: string;
  column: string;
  condition: string;
  args: Key[];
}

/** Records in the rising order of one index; equal ones in the order of their keys. */
class Selection<T> {
  constructor(
    private readonly sql: Sql,
    private readonly range: Range,
    private readonly tests: ((record: T) => boolean)[] = [],
  ) {}

  filter(test: (record: T) => boolean) {
    return new Selection(this.sql, this.range, [...this.tests, test]);
  }

  async toArray(): Promise<T[]> {
    return (await this.rows()).map(({ record }) => record);
  }

  async each(visit: (record: T) => void) {
    for (const { record } of await this.rows()) visit(record);
  }

  async count() {
    if (this.tests.length) return (await this.rows()).length;
    const [row] = await this.sql.all<{ count: number }>(`SELECT count(*) AS count ${this.source()}`, ...this.range.args);
    return row?.count ?? 0;
  }

  async delete() {
    if (!this.tests.length) return this.sql.batch([[`DELETE ${this.source()}`, ...this.range.args]]);
    return this.sql.batch([[`DELETE FROM ${this.range.table} WHERE key ${KEY_LIST}`, JSON.stringify(await this.keys())]]);
  }

  /** Reads no record unless there is a filter. */
  async keys<K extends Key = string>(): Promise<K[]> {
    const rows = this.tests.length
      ? await this.rows()
      : await this.sql.all<{ key: Key }>(`SELECT key ${this.source()}`, ...this.range.args);
    return rows.map(({ key }) => key as K);
  }

  private source() {
    const { table, column, condition } = this.range;
    return `FROM ${table} WHERE ${column} ${condition}`;
  }

  private async rows() {
    const { column, args } = this.range;
    const rows = await this.sql.all<{ key: Key; value: string }>(`SELECT key,value ${this.source()} ORDER BY ${column},key`, ...args);
    return rows
      .map(({ key, value }) => ({ key, record: JSON.parse(value) as T }))
      .filter(({ record }) => this.tests.every((test) => test(record)));
  }
}

/** Records as JSON under one of their fields. Each operation is a transaction; a write copies its records at the call. */
export class Table<T extends object, Index extends string = string> {
  constructor(
    private readonly sql: Sql,
    readonly name: string,
    private readonly key: string,
  ) {}

  /** Fails when the key exists. */
  async add(record: T) {
    await this.sql.batch([this.insert('INSERT', [record])]);
  }

  put(record: T) {
    return this.bulkPut([record]);
  }

  async bulkPut(records: readonly T[]) {
    const statements: Statement[] = [];
    for (let at = 0; at < records.length; at += RECORDS_PER_STATEMENT)
      statements.push(this.insert('INSERT OR REPLACE', records.slice(at, at + RECORDS_PER_STATEMENT)));
    await this.sql.batch(statements);
  }

  /** Does nothing when the key is absent. A field given as `undefined` is removed. */
  async update(key: Key, changes: Partial<T>) {
    const set = (expression: string) => `UPDATE ${quoted(this.name)} SET value=${expression} WHERE key=?`;
    await this.sql.batch(
      Object.entries(changes).map(([field, value]) =>
        value === undefined
          ? [set('json_remove(value,?)'), pathOf(field), key]
          : [set('json_set(value,?,json(?))'), pathOf(field), JSON.stringify(value), key],
      ),
    );
  }

  async get(key: Key): Promise<T | undefined> {
    return (await this.select(this.key, '=?', key).toArray())[0];
  }

  delete(key: Key) {
    return this.bulkDelete([key]);
  }

  bulkDelete(keys: readonly Key[]) {
    return this.select(this.key, KEY_LIST, JSON.stringify(keys)).delete();
  }

  toArray() {
    return this.select(this.key, 'IS NOT NULL').toArray();
  }

  each(visit: (record: T) => void) {
    return this.select(this.key, 'IS NOT NULL').each(visit);
  }

  orderBy(index: Index) {
    return this.select(index, 'IS NOT NULL');
  }

  where(index: Index) {
    return {
      equals: (key: Key) => this.select(index, '=?', key),
      below: (key: Key) => this.select(index, '<?', key),
      belowOrEqual: (key: Key) => this.select(index, '<=?', key),
      anyOf: (keys: readonly Key[]) => this.select(index, KEY_LIST, JSON.stringify(keys)),
    };
  }

  private select(index: string, condition: string, ...args: Key[]) {
    return new Selection<T>(this.sql, { table: quoted(this.name), column: index === this.key ? 'key' : indexKey(index), condition, args });
  }

  private insert(verb: string, records: readonly T[]): Statement {
    return [`${verb} INTO ${quoted(this.name)} SELECT value->>'${pathOf(this.key)}',value FROM json_each(?)`, JSON.stringify(records)];
  }
}

type Schema = Record<string, Layout>;

const creation = (version: number, schema: Schema): Statement[] => [
  ...Object.entries(schema).flatMap(([table, [, ...indexes]]): Statement[] => [
    [`CREATE TABLE IF NOT EXISTS ${quoted(table)}(key NOT NULL PRIMARY KEY,value TEXT NOT NULL)`],
    ...indexes.map(
      (index): Statement => [`CREATE INDEX IF NOT EXISTS ${quoted(`${table}.${index}`)} ON ${quoted(table)}(${indexKey(index)},key)`],
    ),
  ]),
  [`PRAGMA user_version=${version}`],
];

/** Creates the tables and indexes that an older file lacks; its records stay. */
export async function upgrade(sql: Sql, version: number, schema: Schema) {
  const [found] = await sql.all<{ user_version: number }>('PRAGMA user_version');
  if (!found || found.user_version < version) await sql.batch(creation(version, schema));
}

export function recreate(sql: Sql, version: number, schema: Schema) {
  return sql.batch([...Object.keys(schema).map((table): Statement => [`DROP TABLE ${quoted(table)}`]), ...creation(version, schema)]);
}
