import { openSql } from '@/platform/sqlite';
import { db, PickPointDatabase } from './database';
import { Table, upgrade } from './table';

const ids = async (found: { toArray(): Promise<{ storeId: string }[]> }) => (await found.toArray()).map(({ storeId }) => storeId).join('');

test('add refuses a taken key, put replaces, update changes only the given fields of an existing record', async () => {
  await db.goods.add({ storeId: 'a', cell: 1, note: 'gone' });
  await expect(db.goods.add({ storeId: 'a' })).rejects.toThrow();
  await db.goods.put({ storeId: 'a', cell: 2, info: { name: 'Кеды', size: 42 }, mark: true, kept: '007' });
  await db.goods.update('a', { cell: null, info: { name: `"'; --` }, mark: undefined, tryOn: false });
  await db.goods.update('absent', { cell: 3 });

  expect(await db.goods.toArray()).toEqual([{ storeId: 'a', cell: null, info: { name: `"'; --` }, kept: '007', tryOn: false }]);
  expect(await db.goods.get('absent')).toBeUndefined();
});

test('an index holds numbers before texts and nothing else', async () => {
  const codes = { a: '10', b: 10, c: 9, d: null, e: true, f: undefined, g: 10, h: [1] };
  await db.goods.bulkPut(
    Object.entries(codes)
      .map(([storeId, shkCode]) => ({ storeId, shkCode }))
      .reverse(),
  );
  const byCode = db.goods.where('shkCode');

  expect(await ids(db.goods)).toBe('abcdefgh');
  expect(await ids(db.goods.orderBy('shkCode'))).toBe('cbga');
  expect(await ids(byCode.below(10))).toBe('c');
  expect(await ids(byCode.belowOrEqual(10))).toBe('cbg');
  expect(await ids(byCode.anyOf(['10', 9, 1]))).toBe('ca');
  expect(await byCode.equals(10).count()).toBe(2);
});

test('a filter also limits what is counted and deleted', async () => {
  await db.goods.bulkPut(['a', 'b', 'c'].map((storeId) => ({ storeId, pickPointId: 1 })));
  const chosen = db.goods
    .where('pickPointId')
    .equals(1)
    .filter(({ storeId }) => storeId === 'b');
  expect(await chosen.count()).toBe(1);
  await chosen.delete();
  await db.goods.bulkDelete(['c', 'absent']);
  expect(await ids(db.goods)).toBe('a');
});

test('a bulk write arrives whole or not at all, and reInit deletes it', async () => {
  const goods = Array.from({ length: 2500 }, (_, index) => ({ storeId: `item ${index}` }));
  await expect(db.goods.bulkPut([...goods, {} as never])).rejects.toThrow();
  expect(await db.goods.toArray()).toEqual([]);
  await db.goods.bulkPut(goods);
  expect(await db.goods.orderBy('storeId').count()).toBe(2500);
  await PickPointDatabase.reInit();
  expect(await PickPointDatabase.db.goods.toArray()).toEqual([]);
});

test('an older file gains the new tables and keeps its records', async () => {
  const sql = await openSql('older');
  await upgrade(sql, 25, { goods: ['storeId'] });
  await new Table(sql, 'goods', 'storeId').put({ storeId: 'a' });
  await upgrade(sql, 28, { goods: ['storeId'], reservedCells: ['pickPointId'] });

  expect(await new Table(sql, 'goods', 'storeId').toArray()).toEqual([{ storeId: 'a' }]);
  expect(await new Table(sql, 'reservedCells', 'pickPointId').toArray()).toEqual([]);
  expect(await sql.all('PRAGMA user_version')).toEqual([{ user_version: 28 }]);
});
