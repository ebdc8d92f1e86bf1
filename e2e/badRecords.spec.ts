import type { RootStore } from '../src/stores/RootStore';
import { button, expect, openFromDrawer, startSignedIn, startWork, test, text } from './test';

const FAILED = 'Не удалось показать экран';
const point = /Москва, ул. Тверская, 12/;

test('a screen that cannot be drawn leaves the menu usable, and comes back with a corrected answer', async ({ page, operator }) => {
  const { record } = operator.state.points.get(1) ?? {};
  Object.assign(record ?? {}, { district: 5 });
  await startSignedIn(page);
  await expect(text(page, FAILED)).toBeVisible();
  await openFromDrawer(page, 'Компания', 'Сеансы');
  await expect(text(page, FAILED)).toBeHidden();

  // The device has kept the list, and draws it before it asks for a new one.
  Object.assign(record ?? {}, { district: '' });
  await page.goto('/');
  await button(page, 'Повторить').click();
  await expect(button(page, point)).toBeVisible();
});

test('a sheet that cannot be drawn can be closed', async ({ page }) => {
  await startSignedIn(page);
  await expect(button(page, point)).toBeVisible();
  await page.evaluate(() => {
    const { instance } = globalThis as unknown as { instance(): RootStore };
    Object.assign(instance().pickPointStore.getEntity(1) ?? {}, { paymentInfo: 5 });
  });
  await button(page, 'Меню ПВЗ 100001').click();
  await expect(text(page, FAILED)).toBeVisible();
  await button(page, 'Скрыть окно').click({ position: { x: 20, y: 20 } });
  await expect(text(page, FAILED)).toBeHidden();
  await expect(button(page, point)).toBeVisible();
});

test('when not even the header can be drawn, the application starts afresh and stays signed in', async ({ page }) => {
  await startWork(page);
  await page.evaluate(() => {
    const { instance } = globalThis as unknown as { instance(): RootStore };
    Object.assign(instance().appStore.user.currentOffice, { district: 5 });
  });
  await expect(text(page, FAILED)).toBeVisible();
  await button(page, 'Повторить').click();
  await button(page, point).click();
  await expect(text(page, 'Выбран ПВЗ 100001')).toBeVisible();
});
