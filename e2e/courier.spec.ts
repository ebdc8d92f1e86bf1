import type { Page } from '@playwright/test';
import { chooseKeyboardScanner, stubCamera, typeCode } from './scan';
import { button, expect, openGoods, startWork, test, text } from './test';

async function scanCourier(page: Page) {
  const camera = await stubCamera(page);
  await startWork(page);
  await openGoods(page);
  await button(page, 'Найти клиента').click();
  await expect(text(page, 'Сканируйте QR-код клиента')).toBeVisible();
  await camera.show('{"courierId": 77}');
  await expect(text(page, 'Заказы для курьера')).toBeVisible();
  await camera.hide();
}

async function collect(page: Page, ...cells: number[]) {
  for (const cell of cells) {
    await button(page, new RegExp(`${cell} .*СОБРАТЬ`)).click();
    await button(page, 'Собрать заказ').click();
    await expect(button(page, new RegExp(`${cell} .*СОБРАНО`))).toBeVisible();
  }
}

test('a courier is served cell by cell, and let go only when the server has the hand-over', async ({ page, operator }) => {
  await scanCourier(page);
  await expect(button(page, /СОБРАТЬ/)).toHaveText([/^341\s*2990 ₽/, /^412\s*9835 ₽/, /^1123\s*7319.4 ₽/]);
  await button(page, /41 .*СОБРАТЬ/).click();
  await button(page, 'Подсказка').click();
  await expect(text(page, /Частичный отказ от товаров/)).toBeVisible();
  await button(page, 'Понятно').click();
  await button(page, 'Собрать заказ').click();
  await button(page, 'Подсказка').click();
  await expect(text(page, /Собирайте заказы для курьера/)).toBeVisible();
  await button(page, 'Понятно').click();

  await collect(page, 34);
  await expect(button(page, 'Завершить выдачу')).toBeDisabled();
  await collect(page, 112);
  operator.next('set-goods-courier', { status: 500 });
  await button(page, 'Завершить выдачу').click();
  await expect.poll(() => operator.requests('set-goods-courier')).toHaveLength(1);
  await button(page, 'Завершить выдачу').click();
  await expect(text(page, 'Отлично!')).toBeVisible();

  await button(page, 'Раздел "К выдаче"').click();
  await expect(text(page, '1 процесс(а) на паузе')).toBeVisible();
  expect(operator.requests('find-products')).toHaveLength(1);
});

test('an issue begun with a hardware scanner and left half-way is reopened without a request, also after a restart', async ({
  page,
  operator,
}) => {
  await chooseKeyboardScanner(page);
  await startWork(page);
  await openGoods(page);
  await button(page, 'Найти клиента').click();
  await typeCode(page, '{"courierId": 77}');
  await collect(page, 34);
  const reopen = async () => {
    await expect(text(page, 'Кол-во ячеек: 3')).toBeVisible();
    await text(page, 'Курьер id: 77').click();
  };
  await button(page, 'Назад').click();
  await reopen();
  await expect(button(page, /34 .*СОБРАНО/)).toBeVisible();

  await page.reload();
  await button(page, /Москва, ул. Тверская, 12/).click();
  await expect(text(page, 'Выбран ПВЗ 100001')).toBeVisible();
  await openGoods(page);
  await reopen();
  await button(page, /41 .*СОБРАТЬ/).click();
  await expect(text(page, 'Куртка зимняя с капюшоном')).toBeVisible();
  expect(operator.requests('zl-courier')).toHaveLength(2);
});
