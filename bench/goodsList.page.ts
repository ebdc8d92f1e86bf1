import type { Page } from '@playwright/test';
import { expect, openGoods, startWork, tab, test } from '../e2e/test';
import { startOperator } from '../operator/server';
import { compare, report } from './measure';

/** From the tap on the tab to the frame that shows its rows. The goods are loaded and grouped already: `goods.logic.ts` times that. */
async function firstRows(page: Page) {
  await page.bringToFront();
  await tab(page, 'ВЫДАНО').click();
  await expect(tab(page, 'К ВЫДАЧЕ')).toBeEnabled();
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const ms = await tab(page, 'К ВЫДАЧЕ').evaluate(async (header: HTMLElement) => {
    const shownRows = () =>
      [...document.querySelectorAll('[dir]')].filter(
        (text) => text.textContent?.startsWith('Готово') && text.checkVisibility({ opacityProperty: true }),
      ).length;
    const start = performance.now();
    header.click();
    do await new Promise(requestAnimationFrame);
    while (shownRows() < 6);
    return performance.now() - start;
  });
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return ms;
}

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
