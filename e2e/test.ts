import { test as base, expect, type Page } from '@playwright/test';
import { phones } from '../operator/data/livelyDay';
import { type RunningOperator, startOperator } from '../operator/server';

export { expect, phones };

/**
 * A journey with a stand-in operator of its own, which also serves the exported page.
 * It fails when the page throws or makes a call that the stand-in does not know.
 */
export const test = base.extend<{ operator: RunningOperator }, { server: RunningOperator; build: string }>({
  /** The folder of the exported page. */
  build: ['dist', { scope: 'worker', option: true }],
  server: [
    async ({ build }, use) => {
      const server = await startOperator({ port: 0, page: build });
      await use(server);
      await server.stop();
    },
    { scope: 'worker' },
  ],
  operator: async ({ server }, use) => {
    server.reset();
    await use(server);
    expect(server.unknown, 'calls that the stand-in does not know').toEqual([]);
  },
  baseURL: ({ operator }, use) => use(operator.url),
  page: async ({ page }, use) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
    page.on('console', (line) => line.text().startsWith('An action failed:') && errors.push(line.text()));
    await use(page);
    expect(errors, 'errors that nobody caught').toEqual([]);
  },
});

/** The text as a person sees it: covered screens stay in the page, hidden. */
export const text = (page: Page, wanted: string | RegExp) => page.getByText(wanted, { exact: true }).filter({ visible: true });

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Opens the page and goes as far as the screen that asks for the code. */
export async function askForCode(page: Page, phone = phones.manager) {
  await page.goto('/');
  await button(page, 'Войти').click();
  await page.getByLabel('Телефон', { exact: true }).fill(String(phone).slice(1));
  await button(page, 'Войти').click();
}

/** Types the phone and the code. For journeys about signing in; the others take `startSignedIn`. */
export async function signIn(page: Page, phone = phones.manager) {
  await askForCode(page, phone);
  await page.getByLabel('Код подтверждения').fill('123456');
}

/** Opens the page on a device that holds the tokens of a new session. */
export async function startSignedIn(page: Page, phone = phones.manager) {
  const session = await (await page.request.post('/control/session', { data: { phone } })).json();
  const script = await page.addInitScript(({ access, refresh, ws_access }) => {
    localStorage.setItem('@pnt-ap.dataVersion', '1');
    for (const [key, value] of Object.entries({ token: access, refreshToken: refresh, wsToken: ws_access.token }))
      sessionStorage.setItem(`@pnt-ap.${key}`, JSON.stringify(value));
  }, session);
  await page.goto('/');
  // A reload must find what the application stored, not these tokens again.
  await script.dispose();
}

/** Starts signed in and chooses the first point of the lively day. */
export async function startWork(page: Page, phone = phones.manager) {
  await startSignedIn(page, phone);
  await button(page, /Москва, ул. Тверская, 12/).click();
  await expect(text(page, 'Выбран ПВЗ 100001')).toBeVisible();
}

export const tab = (page: Page, name: string) => page.getByRole('tab', { name });

export async function openFromDrawer(page: Page, group: string, row: string) {
  await button(page, 'Меню').click();
  const heading = button(page, new RegExp(`^${group}`));
  if ((await heading.getAttribute('aria-expanded')) !== 'true') await heading.click();
  await page.getByRole('menuitem', { name: row, exact: true }).click();
}

/** From the menu to the goods screen, as far as the end of its first load. */
export async function openGoods(page: Page) {
  await openFromDrawer(page, 'Управление', 'Заказы');
  await expect(button(page, 'Приемка')).toBeEnabled({ timeout: 30_000 });
}
