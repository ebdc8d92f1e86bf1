import type { Locator, Page } from '@playwright/test';
import { expect, tab } from '../e2e/test';

/** From the tap to the frame that shows six rows with this text at their start, on a processor four times slower. */
export async function untilRows(page: Page, opener: Locator, rowText: string) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const ms = await opener.evaluate(async (header: HTMLElement, wanted) => {
    const shownRows = () =>
      [...document.querySelectorAll('[dir]')].filter(
        (text) => text.textContent?.startsWith(wanted) && text.checkVisibility({ opacityProperty: true }),
      ).length;
    const start = performance.now();
    header.click();
    do await new Promise(requestAnimationFrame);
    while (shownRows() < 6);
    return performance.now() - start;
  }, rowText);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return ms;
}

/** Of the goods screen, or of the plain list that has the same tabs. The goods are grouped already: `goods.logic.ts` times that. */
export async function firstRows(page: Page) {
  await page.bringToFront();
  await tab(page, 'ВЫДАНО').click();
  await expect(tab(page, 'К ВЫДАЧЕ')).toBeEnabled();
  return untilRows(page, tab(page, 'К ВЫДАЧЕ'), 'Готово');
}
