import type { Page } from '@playwright/test';
import { userByPhone } from '../operator/data/build';
import { staffOf } from '../operator/data/staff';
import { button, expect, phones, startSignedIn, test, text } from './test';

/** Rows that open no screen: they leave the application, or only choose the point. */
const NO_SCREEN = /^(Портал обучения|Брендбук|Чат |Карта|WEB версия|Промо-страница|DU Vedude|Управлять этим ПВЗ)/;

const listHeader = (page: Page) => page.getByRole('heading', { name: 'Выбор ПВЗ', exact: true });

async function openDrawer(page: Page) {
  await button(page, 'Меню').click();
  await expect(page.getByRole('menuitem').first()).toBeVisible();
  const closed = page.getByRole('button', { expanded: false });
  while (await closed.count()) await closed.first().click();
  return page.getByRole('menuitem');
}

async function openPointMenu(page: Page) {
  await button(page, 'Меню ПВЗ 100001').click();
  const entries = page
    .getByRole('heading', { name: /Тверская/ })
    .locator('xpath=../following-sibling::*')
    .getByRole('button');
  await expect(entries.first()).toBeVisible();
  return entries;
}

/** Leaves by the header, as a user must: a screen whose arrow or menu doesn't lead to the list of points fails here. */
async function expectScreenAndReturn(page: Page) {
  await expect(listHeader(page)).toBeHidden();
  const exit = button(page, /^(Назад|Меню)$/);
  await expect(exit).toHaveCount(1);
  const isMenu = (await exit.getAttribute('aria-label')) === 'Меню';
  await exit.click();
  if (isMenu) await button(page, 'Москва, ул. Тверская, 12').click();
  await expect(listHeader(page)).toBeVisible();
}

for (const [role, phone] of Object.entries(phones))
  test(`every row that the ${role} is offered opens its screen, and the screen can be left`, async ({ page, operator }) => {
    test.slow();
    operator.reset('demo');
    const userId = userByPhone(operator.state, phone)?.record.user_id ?? 0;
    for (const point of operator.state.points.values()) staffOf(point).lockRights.set(userId, 'ELOCK_ROLE_OPEN');
    await startSignedIn(page, phone);
    await button(page, /Москва, ул. Тверская, 12/).click();
    if (phone === phones.auditor) await expectScreenAndReturn(page);
    else await expect(text(page, 'Выбран ПВЗ 100001')).toBeVisible();

    for (const open of [openDrawer, openPointMenu]) {
      let rows = await open(page);
      const places = [...(await rows.allTextContents()).entries()].filter(([, row]) => !NO_SCREEN.test(row));
      for (const [turn, [place, row]] of places.entries())
        await test.step(row, async () => {
          if (turn > 0) rows = await open(page);
          await rows.nth(place).click();
          // The closing screen first offers a sale, and a sale first shows its conditions.
          if (row === 'Закрыть ПВЗ') await button(page, 'Закрыть').last().click();
          if (row === 'Продать ПВЗ') await button(page, 'Согласен').click();
          await expectScreenAndReturn(page);
        });
    }
  });
