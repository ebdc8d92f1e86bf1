import { mockTexts, password } from '../../scripts/notInRelease.json';
import { mockValidate } from '../../src/dev/mock/data/account';
import { chooseKeyboardScanner, typeCode } from '../scan';
import { button, expect, openGoods, tab, test, text } from '../test';
import { arrivalOf } from './scripts';

test.use({ build: 'dist-mock' });

test.beforeEach(async ({ page, operator }) => {
  operator.reset('mockSession');
  await chooseKeyboardScanner(page);
  await page.addInitScript(({ access, refresh, ws_access }) => {
    const lastRefresh = new Date().toISOString();
    sessionStorage.setItem('@pnt-ap.token', JSON.stringify({ token: access.token, lastRefresh }));
    sessionStorage.setItem('@pnt-ap.refreshToken', JSON.stringify({ token: refresh.token, lastRefresh }));
    sessionStorage.setItem('@pnt-ap.wsToken', JSON.stringify(ws_access.token));
  }, mockValidate);
  await page.goto('/');
  await button(page, /Образцовая улица, 41/).click();
  await expect(text(page, 'Выбран ПВЗ 300410')).toBeVisible();
  await openGoods(page);
});

test('the waiting buyer is served from canned answers, which come in a file of their own', async ({ page, operator, build }) => {
  await expect(text(page, 'Приостановленные выдачи')).toBeVisible();
  await text(page, 'GeneratedBuyer14701').first().click();
  await button(page, /выдать/i).click();
  await expect(text(page, 'Передайте клиенту его заказы')).toBeVisible();
  await page.getByLabel('Оценка 5').click();
  await button(page, 'Оценить и закрыть').click({ delay: 600 });
  await expect(button(page, 'Приемка')).toBeVisible();

  for (const canned of ['/v2/version', 'app-settings', '/pickpoint/list', '/switch', '/goods/list', 'delivery-decline-pay'])
    expect(operator.requests(canned), canned).toEqual([]);
  // This also shows that the texts for which the releases are searched are still in use.
  for (const canned of mockTexts) expect(arrivalOf(build, canned), canned).toBe('later');
  expect(arrivalOf(build, password)).not.toBe('never');
});

test('an item goes into the open box, and the test code asks for repackaging', async ({ page, operator }) => {
  await tab(page, 'ВЕРНУТЬ').click();
  await text(page, /1111222015/).click();
  await button(page, 'Оформить возврат товара').click();
  await button(page, 'Сканировать товар').click();
  await typeCode(page, '*isC');
  await button(page, 'Возврат').click();
  await button(page, 'Оформить возврат товара').click();
  await button(page, 'Сканировать товар').click();
  await typeCode(page, '*rNsr85y');
  await expect(text(page, '! Необходимо переупаковать')).toBeVisible();
  expect(operator.requests('/goods/return/new')).toEqual([]);
});
