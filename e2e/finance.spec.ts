import type { Page } from '@playwright/test';
import { button, expect, openFromDrawer, phones, startWork, tab, test, text } from './test';

async function scrollUntil(page: Page, isDone: () => unknown) {
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    expect(await isDone()).toBeTruthy();
  }).toPass({ intervals: [200] });
}

const typedDay = (age: number) =>
  new Date(Date.now() - age * 86_400_000).toLocaleDateString('ru-RU', { dateStyle: 'short' }).replace(/\d\d(\d\d)$/, '$1');

test('the balance: bank details, the goods of a transaction, a period and the second page', async ({ page, operator }) => {
  await startWork(page, phones.owner);
  await openFromDrawer(page, 'Аналитика и финансы', 'Баланс');
  await expect(text(page, 'Все ПВЗ')).toBeVisible();
  await expect(text(page, 'Текущий баланс всех ПВЗ')).toBeVisible();
  await button(page, 'Показать реквизиты').click();
  await expect(text(page, /Возмещение убытков RAROVER по договору оферты б\/н от 2023-05-01 ИНН 1234567890$/)).toBeVisible();
  await button(page, 'Скрыть реквизиты').click();
  operator.next('transactions', { delayMs: 1000 });
  await button(page, 'Обновить').click();
  await expect(button(page, 'Обновить')).toBeDisabled();

  await text(page, 'Удержание за брак').first().click();
  await expect(text(page, 'Транзакция')).toBeVisible();
  await button(page, 'Посмотреть карточку товара').first().click();
  await button(page, 'Скрыть').click();
  await button(page, 'Назад').click();

  await button(page, 'Фильтры').click();
  await page.getByLabel('С', { exact: true }).fill(typedDay(8));
  await page.getByLabel('По', { exact: true }).fill(typedDay(0));
  await expect(text(page, 'Период должен быть менее 7 дней')).toBeVisible();
  await expect(button(page, 'Применить фильтры')).toBeDisabled();
  await page.getByLabel('С', { exact: true }).fill(typedDay(7));
  await button(page, 'Применить фильтры').click();
  await expect(text(page, 'Баланс за выбранный период')).toBeVisible();
  await expect(button(page, 'Фильтры')).toHaveText('1');
  await scrollUntil(page, () => operator.requests('filter.offset=20').length);
});

test('payouts lead to the goods that were held, withdrawals to the points left out', async ({ page, operator }) => {
  operator.reset('ownerOfFivePoints');
  await startWork(page, phones.owner);
  await openFromDrawer(page, 'Аналитика и финансы', 'Партнёрские выплаты');
  await text(page, 'С 01 ноября 2023 по 15 ноября 2023').click();
  operator.next('hold-details', { status: 500 });
  await text(page, 'ПВЗ #1').click();
  await button(page, 'Повторить').click();
  await expect(text(page, 'Коды товаров - Удержания')).toBeVisible();
  await text(page, /^184\d{8}$/)
    .last()
    .click();
  await button(page, 'Скрыть').click();
  await button(page, 'Назад').click();

  await openFromDrawer(page, 'Аналитика и финансы', 'Вывод средств');
  await scrollUntil(page, () => text(page, '4 из 5 ПВЗ').count());
  await button(page, /^Успешно.*4 из 5 ПВЗ/).click();
  await expect(text(page, 'Вывод средств #1542')).toBeVisible();
  await expect(text(page, 'Операция выполнена')).toBeVisible();
  await tab(page, 'Не оплачены 1').click();
  await expect(text(page, 'ПВЗ не вошёл в выплату, так как имеет низкий рейтинг.')).toBeVisible();
});

test('what was deducted is found among the defects, where it can be disputed', async ({ page }) => {
  await startWork(page, phones.owner);
  await openFromDrawer(page, 'Аналитика и финансы', 'Баланс');
  await text(page, 'Удержание за брак').first().click();
  const codes = text(page, /^18401\d{6}$/);
  await expect(codes).toHaveCount(2);
  const deducted = await codes.allTextContents();
  await button(page, 'Назад').click();
  await openFromDrawer(page, 'Аналитика и финансы', 'Брак');
  for (const code of deducted) await expect(text(page, code)).toBeVisible();
});

test('two defects are disputed in a row, and both cards change, also when the form is left before the answer', async ({
  page,
  operator,
}) => {
  await startWork(page, phones.owner);
  await openFromDrawer(page, 'Аналитика и финансы', 'Брак');
  for (const left of [1, 0]) {
    await text(page, /^Оспорить до /)
      .first()
      .click();
    await button(page, 'Показать').click();
    await expect(button(page, /^(Соколова|Громов) /)).toBeVisible();
    await button(page, 'Оспорить').click();
    await page.getByRole('textbox').first().fill('Товар пришёл в таком виде, это видно на записи');
    await page.getByRole('textbox').last().fill('https://disk.example.com/i/video');
    if (!left) operator.next('/user/tickets', { delayMs: 1000 });
    await button(page, 'Создать тикет').click();
    if (left) await expect(text(page, /^Тикет №/)).toBeVisible();
    else {
      await button(page, 'Назад').click();
      await expect(button(page, 'Оспорить')).toBeHidden();
    }
    await button(page, 'Назад').click();
    await expect(text(page, 'Тикет создан')).toHaveCount(3 - left);
    await expect(text(page, /^Оспорить до /)).toHaveCount(left);
  }
  await button(page, 'Подсказка').first().click();
  await expect(text(page, 'Оспариванию подлежат только удержания за загрязнение товара')).toBeVisible();
});
