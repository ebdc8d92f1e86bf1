import { button, expect, signIn, test, text } from './test';

const MAIN_SCREENS = /\/mainScreens-\w+\.js$/;

test('signing in needs none of the screens behind it, and goes on once they have come', async ({ page }) => {
  let letThrough = () => {};
  const held = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  await page.route(MAIN_SCREENS, (route) => held.then(() => route.continue()));
  await signIn(page);
  await expect(page.getByLabel('Код подтверждения')).toHaveCount(0);
  await expect(text(page, 'Выбор ПВЗ')).toHaveCount(0);

  letThrough();
  await expect(text(page, 'Выбор ПВЗ')).toBeVisible();
});

test('the offer of an update, which needs a sheet, comes with the landing', async ({ page, operator }) => {
  operator.state.versions.android_actual = 1099900;
  await page.goto('/');
  await expect(text(page, 'Что-то новенькое!')).toBeVisible();
});

test('screens that fail to come are asked for again, and the session stays', async ({ page }) => {
  await signIn(page);
  await expect(text(page, 'Выбор ПВЗ')).toBeVisible();
  await page.route(MAIN_SCREENS, (route) => route.abort(), { times: 1 });
  await page.reload();
  await expect(text(page, 'Не удалось загрузить приложение')).toBeVisible();
  await button(page, 'Повторить').click();
  await expect(text(page, 'Выбор ПВЗ')).toBeVisible();
});
