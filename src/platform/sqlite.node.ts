import type { Database, SqlJsStatic } from 'sql.js';
import type { Sql, Statement } from './sqlite.types';

const files = new Map<string, Database>();

function run<R>(db: Database, [sql, ...args]: Statement): R[] {
  const statement = db.prepare(sql, args);
  try {
    const rows: R[] = [];
    while (statement.step()) rows.push(statement.getAsObject() as R);
    return rows;
  } finally {
    statement.free();
  }
}

/** A real SQLite in memory, without a native module to compile. Only test files that use it pay for loading it. */
export async function openSql(file: string): Promise<Sql> {
  const engine: SqlJsStatic = await require('sql.js')();
  const db = files.get(file) ?? new engine.Database();
  files.set(file, db);
  return {
    all: async <R>(...statement: Statement) => run<R>(db, statement),
    batch: async (statements) => {
      db.run('BEGIN');
      try {
        for (const statement of statements) run(db, statement);
        db.run('COMMIT');
      } catch (error) {
        db.run('ROLLBACK');
        throw error;
      }
    },
  };
}

export function emptyAllTables() {
  for (const db of files.values())
    for (const { name } of run<{ name: string }>(db, ["SELECT name FROM sqlite_schema WHERE type='table'"]))
      db.run(`DELETE FROM "${name}"`);
}
