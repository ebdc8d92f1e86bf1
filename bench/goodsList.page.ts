import { openGoods, startWork, test } from '../e2e/test';
import { startOperator } from '../operator/server';
import { firstRows } from './firstRows';
import { compare, report } from './measure';

test('first rows of 15,000 goods', async ({ page, context, operator }) => {
  operator.reset('fullShelves');
  await startWork(page);
  await openGoods(page);
  const plain = await startOperator({ port: 0, page: 'bench/plainList/dist' });
  const plainPage = await context.newPage();
  await plainPage.goto(plain.url);
  const times = await compare(
    () => firstRows(page),
    () => firstRows(plainPage),
  );
  await plain.stop();
  report({ name: 'First rows of 15,000 goods, already grouped / a list of plain texts', ...times, unit: 'ms', atMost: 1.5 });
});
