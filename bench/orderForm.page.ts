import type { Locator, Page } from '@playwright/test';
import { button, phones, signIn, tab, test } from '../e2e/test';
import { compare, report } from './measure';

const PRESSES = 40;
/** Single rounds differ by a factor of two on a shared machine. */
const ROUNDS = 21;

/** The mean time of a key press with the drawing and the layout that it causes. The key is typed and taken back in turns. */
const keyPress = (field: Locator) => () =>
  field.evaluate(async (input: HTMLInputElement, presses) => {
    input.focus();
    input.setSelectionRange(input.value.length, input.value.length);
    const from = performance.now();
    for (let press = 0; press < presses; press++) {
      document.execCommand(press % 2 ? 'delete' : 'insertText', false, '9');
      await Promise.resolve();
      input.getBoundingClientRect();
    }
    return (performance.now() - from) / presses;
  }, PRESSES);

const slowDown = async (page: Page) => (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 });

test('order form', async ({ page, browser, operator }) => {
  await signIn(page, phones.owner);
  await tab(page, 'Заявки').click();
  await page
    .getByRole('button', { name: /Иваново/ })
    .first()
    .click();
  await button(page, 'Редактировать').click();
  await button(page, 'Вложение: План БТИ').waitFor();

  const plain = await browser.newPage({ viewport: page.viewportSize() });
  await plain.goto(operator.url);
  await button(plain, 'Войти').click();
  await Promise.all([slowDown(page), slowDown(plain)]);

  report({
    name: 'A key press in the form of an order / in the phone field of the sign-in',
    ...(await compare(
      keyPress(page.getByLabel('Как найти ПВЗ', { exact: true })),
      keyPress(plain.getByLabel('Телефон', { exact: true })),
      ROUNDS,
    )),
    unit: 'ms',
    atMost: 1.3,
  });
  await plain.close();
});
