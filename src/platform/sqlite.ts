import type { Sql, Statement } from './sqlite.types';

let turnOfThisTab: Promise<void> | undefined;

/** A browser's file serves one tab, which keeps it until it closes. A phone has no such lock and goes straight on. */
function waitForOtherTabs(file: string) {
  turnOfThisTab ??= new Promise<void>((go) => {
    const locks = globalThis.navigator?.locks;
    if (!locks) return go();
    const keep = () => {
      go();
      return new Promise(() => {});
    };
    locks.request(file, keep).catch(() => go());
  });
  return turnOfThisTab;
}

export async function openSql(file: string): Promise<Sql> {
  await waitForOtherTabs(file);
  const { openDatabaseAsync } = await import('expo-sqlite');
  const db = await openDatabaseAsync(file);
  await db.execAsync('PRAGMA journal_mode=WAL; PRAGMA cache_size=-65536');
  let last: Promise<unknown> = Promise.resolve();
  // One connection and one user at a time, so that nothing slips into an open transaction.
  const inTurn = <R>(work: () => Promise<R>): Promise<R> => {
    const mine = last.then(work);
    last = mine.catch(() => {});
    return mine;
  };
  return {
    all: <R>(...[sql, ...args]: Statement) => inTurn(() => db.getAllAsync<R>(sql, args)),
    batch: (statements) =>
      inTurn(() =>
        db.withTransactionAsync(async () => {
          for (const [sql, ...args] of statements) await db.runAsync(sql, args);
        }),
      ),
  };
}
