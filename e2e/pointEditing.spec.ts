import { attach, dragMap, field, openFromMenu } from './pointMenu';
import { button, expect, phones, startSignedIn, test, text } from './test';

const WAY = 'Пройдите от остановки сто метров вдоль улицы, поверните направо у аптеки и войдите в дверь под фиолетовой вывеской.';

test.beforeEach(({ page }) => startSignedIn(page, phones.owner));

test('a second edit keeps the first; the pin stays in its house; a new area needs papers', async ({ page, operator }) => {
  await openFromMenu(page, 'Редактировать данные');
  await field(page, 'Как найти ПВЗ').fill(WAY);
  await dragMap(page, 60);
  await expect(text(page, 'Уточнить местоположение ПВЗ можно только в рамках дома')).toBeVisible();
  // Pressed at once, the button waits for the pin's new house.
  operator.next('geocoder', { delayMs: 1000 });
  await dragMap(page, 15);
  await button(page, 'Обновить ПВЗ').click();
  await expect(text(page, 'ПВЗ успешно обновлен')).toBeVisible();
  await expect(text(page, 'Выбор ПВЗ')).toBeVisible();

  await openFromMenu(page, 'Редактировать данные');
  await expect(field(page, 'Как найти ПВЗ')).toHaveValue(WAY);
  await field(page, 'Площадь помещения, кв.м').fill('60');
  await button(page, 'Обновить ПВЗ').click();
  await expect(text(page, /^1\. Для изменения площади ПВЗ приложите договор аренды и план БТИ/)).toBeVisible();
  await button(page, 'Ок').click();
  await attach(page, 'Договор аренды');
  await attach(page, 'План БТИ');
  await button(page, 'Обновить ПВЗ').click();

  await openFromMenu(page, 'Редактировать данные');
  await expect(text(page, 'Вы уже подали заявку на смену площади помещения')).toBeVisible();
  const record = operator.state.points.get(1)?.record;
  expect(record).toMatchObject({ description: WAY, area: 48, requested_area: 60, longitude: expect.stringMatching(/^37\.6178/) });
});

test('the limit follows the coefficient', async ({ page }) => {
  await openFromMenu(page, 'Лимиты ШК (816)');
  await expect(button(page, 'Сохранить')).toBeDisabled();
  await page.getByRole('radio', { name: '2.0' }).click();
  await expect(text(page, '1632')).toBeVisible();
  await button(page, 'Сохранить').click();
  await button(page, 'Меню ПВЗ 100001').click();
  await expect(text(page, 'Лимиты ШК (1632)')).toBeVisible();
});

test('a signboard photo is still sent after a refused press', async ({ page, operator }) => {
  await openFromMenu(page, 'Вывеска', 100002);
  await attach(page, 'Фото днем');
  await button(page, 'Обновить данные').click();
  await expect(text(page, 'Необходимо заполнить формат вывески')).toBeVisible();
  await button(page, 'Какая вывеска сейчас на фасаде').click();
  await text(page, 'Новый формат').click();
  await button(page, 'Обновить данные').click();
  await expect(text(page, 'Информация о вывеске обновлена')).toBeVisible();
  expect(JSON.parse(String(operator.state.points.get(2)?.record.actual_urls))).toMatchObject([
    { type: 'generalPhoto', url: expect.stringContaining('/upload/') },
  ]);
});
