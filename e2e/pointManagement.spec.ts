import type { Page } from '@playwright/test';
import { lockOf } from '../operator/data/staff';
import { attach, field, openFromMenu } from './pointMenu';
import { button, expect, phones, startSignedIn, test, text } from './test';

const choose = (page: Page, option: string) => page.getByText(option, { exact: true }).last().click();

test.beforeEach(({ page }) => startSignedIn(page, phones.owner));

test('an owner narrows the reviews, reads one and disputes it', async ({ page, operator }) => {
  await openFromMenu(page, 'Рейтинг ПВЗ');
  await expect(text(page, 'Всё быстро, спасибо!')).toBeVisible();
  await button(page, 'Оценки').click();
  await expect(page.getByRole('dialog', { name: 'Оценка' })).toBeVisible();
  await page.getByRole('checkbox', { name: '5' }).click();
  await button(page, 'Применить').click();
  await expect(button(page, 'Оценки : 1, 2, 3, 4')).toBeVisible();
  await text(page, /^Ждала двадцать минут/).click();
  await text(page, 'Показать сотрудника').click();
  await expect(text(page, 'Ершов Д.')).toBeVisible();
  await button(page, 'Фото 2').click();
  await expect(page.getByRole('dialog', { name: '2 из 3' }).getByRole('img', { name: 'Фото 2' })).toBeVisible();
  await expect(text(page, '2 из 3')).toBeVisible();
  await button(page, 'Закрыть').click();
  await button(page, 'Оспорить оценку').click();
  await button(page, 'Создать').click();
  await expect(text(page, /^Тикет \d+ создан$/)).toBeVisible();
  await button(page, 'Понятно').click();
  expect(operator.requests('/v1/user/tickets').filter(({ url }) => url.endsWith('tickets'))).toHaveLength(1);

  await button(page, 'Назад').click();
  await page.getByRole('tab', { name: 'Статистика' }).click();
  await expect(text(page, /^\d\d\.\d\d$/)).toHaveCount(8);
});

test('a new lock is activated, and then opens', async ({ page, operator }) => {
  await openFromMenu(page, 'Электронный замок', 100002);
  await field(page, 'Код контроллера').fill('zl001a');
  for (const label of ['Дверь изнутри', 'Дверь с торца', 'Контроллера']) await attach(page, label);
  await button(page, 'Активировать').click();
  await expect(text(page, 'Замок успешно активирован!')).toBeVisible({ timeout: 20_000 });
  await expect(text(page, 'Выбор ПВЗ')).toBeVisible();

  await openFromMenu(page, 'Электронный замок', 100002);
  await button(page, 'Открыть').click();
  await expect(text(page, 'Замок успешно открыт!')).toBeVisible();
  await expect.poll(() => lockOf(operator.state.points.get(2) ?? {}).events).toHaveLength(1);
});

test('a closing is requested and withdrawn, and the point is sold instead', async ({ page, operator }) => {
  await openFromMenu(page, 'Закрыть ПВЗ');
  await expect(text(page, 'Вы можете продать свой ПВЗ на аукционе')).toBeVisible();
  await button(page, 'Закрыть').click();
  await button(page, 'Укажите последний рабочий день ПВЗ').click();
  await field(page, 'Дата').fill(`${new Date().getFullYear() + 2}-03-15`);
  await button(page, 'Применить').click();
  await text(page, 'Выберите причину закрытия').click();
  // The list opens behind the bar, and the form scrolls to it.
  await expect(page.getByRole('menuitem', { name: 'Закончился договор аренды' })).toBeInViewport({ ratio: 0.9 });
  await choose(page, 'Низкий оборот');
  await expect(button(page, 'Отправить')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await button(page, 'Отправить').click();
  await expect(text(page, 'Выбор ПВЗ')).toBeVisible();
  await openFromMenu(page, 'Закрыть ПВЗ');
  await expect(text(page, 'Причина закрытия: Низкий оборот')).toBeVisible();
  await button(page, 'Отозвать заявку').click();
  await expect(text(page, 'Заявка отозвана')).toBeVisible();

  await openFromMenu(page, 'Продать ПВЗ');
  await button(page, 'Согласен').click();
  await field(page, 'Стартовая цена').fill('200 000');
  await field(page, 'Стоимость аренды помещения').fill('100 000');
  await button(page, 'Выставить на аукцион').click();
  await button(page, 'Да, уверен').click();
  await expect(text(page, 'Вы успешно разместили свой ПВЗ на аукционе!')).toBeVisible();
  await expect(text(page, '200 000,00 ₽')).toBeVisible();
  expect(operator.requests('lot/add').map(({ body }) => body)).toEqual([
    { ext_pickpoint_id: 100001, media: '', start_price: 200000, rent: 100000 },
  ]);
});

test('camera data are saved, and an edit that is given up leaves no trace', async ({ page }) => {
  await openFromMenu(page, 'Видеонаблюдение');
  await button(page, 'Продолжить').click();
  await expect(text(page, /3\. Поле "Пароль"/)).toBeVisible();
  await button(page, 'Ок').click();
  const shown = (label: string) => field(page, label).filter({ visible: true });
  await shown('Ссылка на сервис').fill('https://cameras.example/1');
  await shown('Логин').fill('gromov');
  await shown('Пароль').fill('secret');
  await text(page, 'Не выбрано').click();
  await choose(page, 'ВидеоДозор');
  await shown('Токен').fill('0123456789');
  await button(page, 'Продолжить').click();
  await button(page, 'Принять').click();
  await expect(text(page, 'Токен добавлен успешно')).toBeVisible();

  await button(page, 'Редактировать данные').click();
  await expect(shown('Токен')).toHaveValue('');
  await shown('Логин').fill('other');
  await button(page, 'Назад').click();
  await expect(shown('Логин')).toHaveValue('gromov');
  await button(page, 'Вернуться').click();
  await expect(text(page, 'Выбор ПВЗ')).toBeVisible();
});
