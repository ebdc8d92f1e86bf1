import type { Page } from '@playwright/test';
import { button, expect, signIn, test, text } from './test';

const target = (page: Page) => page.getByTestId('requestsListTarget');
const signOut = (page: Page) => page.evaluate('instance().appStore.logout()');

async function tryPassword(page: Page, password: string) {
  await target(page).click({ clickCount: 3 });
  await expect(text(page, 'Введите пароль для доступа к разделу просмотра запросов')).toBeVisible();
  await page.getByRole('textbox', { name: 'Пароль' }).fill(password);
  await button(page, 'ПОДТВЕРДИТЬ').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

test('the password opens the recorded requests, which hold no secret, until the sign-out', async ({ page }) => {
  await signIn(page);
  await expect(text(page, 'Выбор ПВЗ')).toBeVisible();
  await tryPassword(page, 'wrong');
  await expect(button(page, 'Запросы')).toHaveCount(0);
  await tryPassword(page, ' OnlyForTheJourneys ');
  expect(await page.evaluate('instance().appSettings.requestsListOpenTries')).toBe(0);

  await button(page, 'Запросы').click();
  await expect(text(page, 'Список запросов')).toBeVisible();
  await button(page, /POST 200.*\/api\/v1\/validate/).click();
  await expect(text(page, /"code": "\*\*\*"/)).toBeVisible();
  await expect(text(page, /"access": \{\s+"token": "\*\*\*"/)).toBeVisible();
  await button(page, 'К списку').click();
  await page.evaluate(() => fetch(`${location.origin}/control/codes`));
  await expect(button(page, /\/control\/codes/)).toBeInViewport();

  await signOut(page);
  await expect(button(page, 'Запросы')).toHaveCount(0);
  await expect(text(page, /\/api\/v1\/validate/)).toHaveCount(0);
  await page.evaluate('instance().appSettings.setRequestsListAvailable()');
  await expect(button(page, 'Запросы')).toBeVisible();
  await expect(text(page, /\/api\/v1\/validate/)).toHaveCount(0);
  await button(page, 'Назад').click();
  await expect(button(page, 'Войти')).toBeVisible();
});

test('three wrong passwords take the way in away for good', async ({ page }) => {
  await signIn(page);
  await expect(text(page, 'Выбор ПВЗ')).toBeVisible();
  for (const password of ['', 'only forthejourneys', 'wrong']) await tryPassword(page, password);
  await expect(text(page, 'НЕВЕРНЫЙ ПАРОЛЬ!! УХОДИТЕ!!')).toBeVisible();
  await expect(target(page)).toHaveCount(0);

  await expect.poll(() => page.evaluate(() => localStorage.getItem('AppSettings'))).toContain('3');
  await page.reload();
  await expect(text(page, 'Выбор ПВЗ')).toBeVisible();
  await expect(target(page)).toHaveCount(0);
  await signOut(page);
  await expect(button(page, 'Войти')).toBeVisible();
  await expect(target(page)).toHaveCount(0);
});
