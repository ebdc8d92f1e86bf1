import type { Page } from '@playwright/test';
import { COLLEAGUE_CODE } from '../operator/data/staff';
import { button, expect, openFromDrawer, phones, startWork, tab, test, text } from './test';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const rowButton = (page: Page, row: string, has: string, name: string) =>
  page.getByTestId(row).filter({ hasText: has }).getByRole('button', { name, exact: true });

async function choose(page: Page, list: string, entry: string) {
  await button(page, list).click();
  await page.getByRole('menuitem', { name: entry }).click();
}

test.beforeEach(async ({ page, operator }) => {
  operator.reset('ownerOfTwoPoints');
  await startWork(page, phones.owner);
});

test('a colleague is added by a pushed code, removed and restored', async ({ page }) => {
  await openFromDrawer(page, 'Управление', 'Сотрудники');
  await button(page, 'Добавить сотрудника').click();
  await field(page, 'Фамилия').fill('Аксёнова');
  await field(page, 'Имя').fill('Вера');
  await field(page, 'Телефон').fill('9035557788');
  await button(page, 'Получить код').click();
  await expect(text(page, 'Мы отправили PUSH-уведомление:')).toBeVisible();
  await expect(button(page, 'Подтвердить')).toBeDisabled();
  await expect(field(page, 'Код подтверждения')).toBeFocused();
  await page.keyboard.type(COLLEAGUE_CODE);
  await button(page, 'Подтвердить').click();
  await expect(text(page, '+7 (***) ***-77-88')).toBeVisible();
  await expect(button(page, 'Добавить сотрудника')).toBeEnabled();

  const press = (name: string) => rowButton(page, 'colleague', '77-88', name).click();
  await press('Показать данные');
  await expect(text(page, '+7 (903) 555-77-88')).toBeVisible();
  await press('Действия');
  await press('Удалить');
  await expect(text(page, 'Вы точно хотите удалить сотрудника Аксёнова Вера?')).toBeVisible();
  await button(page, 'ДА').click();
  await expect(tab(page, 'Неактивные')).toContainText('2');
  await tab(page, 'Неактивные').click();
  await press('Действия');
  await press('Восстановить');
  await expect(text(page, 'Вы точно хотите восстановить сотрудника Аксёнова Вера?')).toBeVisible();
  await button(page, 'ДА').click();
  await expect(tab(page, 'Неактивные')).toContainText('1');
});

test('an employee becomes a manager who may open the lock', async ({ page, operator }) => {
  await openFromDrawer(page, 'Управление', 'Сотрудники');
  await button(page, 'Добавить сотрудника').click();
  await choose(page, 'Страна', 'Беларусь');
  await button(page, 'Назад').click();
  const anna = page.getByTestId('colleague').filter({ hasText: '00-01' }).last();
  await anna.getByRole('button', { name: 'Действия' }).click();
  await button(page, 'Редактировать').click();
  await expect(text(page, 'Орлова Анна Викторовна')).toBeVisible();
  await expect(field(page, 'Телефон')).toHaveValue('+7 (916) 123-00-01');
  await expect(field(page, 'СНИЛС')).toBeVisible();
  await tab(page, 'ВСЕ РОЛИ').click();
  await rowButton(page, 'role', 'Тверская', 'Редактировать').click();
  await choose(page, 'Новая роль', 'Управляющий');
  await page.getByRole('checkbox', { name: 'Открытие замка на ПВЗ' }).click();
  await button(page, 'Закрыть').click();
  await expect(page.getByTestId('role').first()).toContainText('Новая роль: Управляющий / открытие замка');

  // The editor looks at another point, and goes back to the first one only during the save.
  await rowButton(page, 'role', 'Казань', 'Редактировать').click();
  await expect(text(page, 'Выбран ПВЗ 100002')).toBeVisible();
  await button(page, 'Закрыть').click();
  operator.next('/switch', { delayMs: 1000 });
  operator.next('/role/update', { delayMs: 2000 });
  await rowButton(page, 'role', 'Тверская', 'Редактировать').click();
  await button(page, 'Закрыть').click();
  await button(page, 'Сохранить изменения').click();

  await expect(anna.getByLabel('Управляющий')).toBeVisible();
  expect(operator.requests('/elock-permission/update').map(({ body }) => body)).toEqual([
    { roles: [{ elock_permission: 'ELOCK_ROLE_OPEN', user_id: expect.any(Number), pickpoint_id: 1 }] },
  ]);
});

test('a vacancy is opened and closed, and the next point shows its own', async ({ page }) => {
  await openFromDrawer(page, 'Управление', 'Вакансии ПВЗ');
  await button(page, 'Открыть новую вакансию').click();
  await expect(button(page, 'Открыть вакансию')).toBeDisabled();
  await field(page, 'Укажите оплату за смену').fill('3 200');
  await button(page, 'Открыть вакансию').click();
  await expect(text(page, /^3\D200 ₽$/)).toBeVisible();
  await page.getByRole('switch').click();
  await choose(page, 'Укажите причину снятия вакансии', 'Вакансия не актуальна');
  await button(page, 'Сохранить').click();
  await expect(tab(page, 'Архив')).toContainText('1');

  await button(page, 'Меню').click();
  await page.getByRole('button', { name: /Тверская/ }).click();
  await button(page, /Казань, ул. Баумана, 44/).click();
  await expect(text(page, 'Выбран ПВЗ 100002')).toBeVisible();
  await openFromDrawer(page, 'Управление', 'Вакансии ПВЗ');
  await tab(page, 'Открытые').click();
  await button(page, /Казань, ул. Баумана, 44/).click();
  await expect(text(page, 'Сафин Артур Маратович')).toBeVisible();
});

test('the owner filters the statistics and pages through the codes', async ({ page, operator }) => {
  await openFromDrawer(page, 'Управление', 'Статистика сотрудника');
  await expect(text(page, '4,90')).toBeVisible();
  await button(page, 'Фильтры').click();
  await choose(page, 'Сортировка списка по дате', 'Сначала старые');
  await button(page, 'Применить фильтры').click();
  await button(page, 'Детализация').click();
  await expect(text(page, 'Сотрудник: Все')).toBeVisible();
  await text(page, /^\d\d\.\d\d\.\d{4} в /)
    .first()
    .hover();
  await page.mouse.wheel(0, 2000);
  await expect
    .poll(() => operator.requests('/employee-details').map(({ body }) => body))
    .toMatchObject([{ offset: 0, sort_desc: false }, { offset: 40 }]);
});
