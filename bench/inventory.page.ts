import type { Page } from '@playwright/test';
import { button, expect, openFromDrawer, startWork, test } from '../e2e/test';
import { startOperator } from '../operator/server';
import { firstRows, untilRows } from './firstRows';
import { compare, report } from './measure';

const GOODS = 5000;

async function openSection(page: Page) {
  await page.bringToFront();
  const header = button(page, /^Непроверенные товары/);
  if ((await header.getAttribute('aria-expanded')) === 'true') await header.click();
  await expect(header).toHaveAttribute('aria-expanded', 'false');
  return untilRows(page, header, 'Ячейка');
}

test('first rows of an inventory of 5,000 goods', async ({ page, context, operator }) => {
  operator.reset('fullShelves');
  const shelves = operator.state.points.get(1)?.goods ?? new Map();
  const ready = [...shelves.values()].filter(({ status }) => status === 'GOODS_READY').slice(0, GOODS);
  shelves.clear();
  for (const item of ready) shelves.set(item.item_uid, item);

  await startWork(page);
  await openFromDrawer(page, 'Аналитика и финансы', 'Инвентаризация');
  await button(page, 'Начать инвентаризацию').click();
  await button(page, /^В процессе/).click();
  await expect(page.getByText(`Товаров: ${GOODS}`)).toBeVisible();

  const plain = await startOperator({ port: 0, page: 'bench/plainList/dist' });
  const plainPage = await context.newPage();
  await plainPage.goto(plain.url);
  const times = await compare(
    () => openSection(page),
    () => firstRows(plainPage),
  );
  await plain.stop();
  report({ name: "First rows of an inventory's section of 5,000 goods / a list of plain texts", ...times, unit: 'ms', atMost: 0.5 });
});
