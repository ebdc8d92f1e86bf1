import type { Page } from '@playwright/test';
import { chooseKeyboardScanner, typeCode } from './scan';
import { button, expect, openGoods, startWork, tab, test, text } from './test';

/** The row of a buyer, without its ring. */
const buyer = (page: Page, name: string) => button(page, new RegExp(`^${name} \\+7`));
const ring = (page: Page, name: string) => buyer(page, name).locator('xpath=preceding-sibling::*');

/** By their place on the screen: the list reuses its rows in any order. */
const topRows = (page: Page) =>
  button(page, /Готово|Отмена/).evaluateAll((rows) =>
    rows
      .sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
      .slice(0, 2)
      .map((row) => row.textContent?.split('+')[0]),
  );

test('goods to issue: a paused buyer apart, a cancellation first, a new cell, and a buyer who comes by acceptance', async ({ page }) => {
  await chooseKeyboardScanner(page);
  await startWork(page);
  await openGoods(page);
  const counter = tab(page, 'К ВЫДАЧЕ');
  const before = Number((await counter.innerText()).replace(/\D/g, ''));

  await expect(buyer(page, 'Петров Сергей')).toContainText('Готово: 2Отмена: 1');
  await expect.poll(() => topRows(page)).toEqual(['Кузнецова Ольга', 'Петров Сергей']);
  await expect(ring(page, 'Кузнецова Ольга')).toBeDisabled();
  await button(page, 'Приостановленные выдачи 1 процесс(а) на паузе').click();
  await expect(buyer(page, 'Кузнецова Ольга')).toHaveCount(0);

  await ring(page, 'Петров Сергей').click();
  await page.getByLabel('Ячейка', { exact: true }).fill('44');
  await button(page, 'ОБНОВИТЬ').click();
  await expect(ring(page, 'Петров Сергей')).toHaveAccessibleName('Ячейка 44, товаров: 3');

  await expect(buyer(page, 'Орлов Максим')).toHaveCount(0);
  await button(page, 'Приемка').click();
  await typeCode(page, '!MJAB');
  await expect(text(page, 'Товар принят')).toBeVisible();
  await button(page, 'Завершить приемку').click();
  await expect(buyer(page, 'Орлов Максим')).toContainText('Готово: 1');
  await expect(counter).toHaveText(`К ВЫДАЧЕ${before + 1}`);

  await buyer(page, 'Петров Сергей').click();
  await expect(tab(page, 'К ВЫДАЧЕ')).toBeHidden();
});

test('the issued, the surplus and the return boxes; a box of cardboard is closed at once', async ({ page }) => {
  const today = new Date().toLocaleDateString('ru-RU');
  await startWork(page);
  await openGoods(page);

  await tab(page, 'ВЫДАНО').click();
  await expect(text(page, `${today} - сегодня`)).toBeVisible();
  await expect(text(page, 'Лебедева Татьяна')).toBeVisible();
  await tab(page, 'ИЗЛИШКИ').click();
  await expect(text(page, 'Футболка хлопковая')).toBeVisible();
  await tab(page, 'ВЕРНУТЬ').click();
  await expect(button(page, '4207 Товаров: 2 Открыта')).toBeVisible();

  await tab(page, 'ВОЗВРАТ КАРТОНА').click();
  await button(page, 'Создать коробку с картоном').click();
  const count = page.getByPlaceholder('Введите кол-во картона');
  for (const wrong of ['', '0', '22']) {
    await count.fill(wrong);
    await expect(button(page, 'Создать')).toBeDisabled();
  }
  await count.fill('3');
  await button(page, 'Создать').click();
  await expect(text(page, 'Статус: Закрыта')).toBeVisible();
  await button(page, 'Назад').click();
  await expect(button(page, new RegExp(`Кол-во картона: 3 ${today}`))).toBeVisible();
});

test('15,000 goods are loaded once and searched; another point shows its own', async ({ page, operator }) => {
  operator.reset('fullShelves');
  await startWork(page);
  await openGoods(page);
  await expect(tab(page, 'К ВЫДАЧЕ')).toHaveText(/150\d\d$/);
  expect(operator.requests('filter.status=GOODS_READY')).toHaveLength(5);

  // Every letter shortens the list under rows that are still being measured.
  await buyer(page, 'Петров Сергей').hover();
  await page.mouse.wheel(0, 200_000);
  await expect(buyer(page, 'Петров Сергей')).toHaveCount(0);
  await button(page, 'Поиск').click();
  const search = page.getByPlaceholder('Имя или телефон');
  await search.pressSequentially('солков');
  await expect(button(page, /^Ячейка 220,/)).toBeInViewport();
  await search.fill('Ахме');
  await expect.poll(() => topRows(page)).toEqual(['Ахметова Алия']);
  await expect(tab(page, 'К ВЫДАЧЕ')).toBeHidden();
  await button(page, 'Закрыть поиск').click();

  await tab(page, 'ВЫДАНО').click();
  await button(page, 'Меню').click();
  await button(page, /Тверская/).click();
  await button(page, /Казань/).click();
  await expect(text(page, 'Выбран ПВЗ 100002')).toBeVisible();
  await openGoods(page);
  await expect.poll(() => topRows(page)).toEqual(['Сафина Лилия', 'Гарипов Тимур']);
});
