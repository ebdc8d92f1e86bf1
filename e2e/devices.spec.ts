import type { Page } from '@playwright/test';
import { button, expect, startWork, test } from './test';

const OWN_POINTS = ['100001', '100002', '100003'];

test('two devices at one point hear each other, also after the server has dropped their sockets', async ({ page, browser, operator }) => {
  const other = await browser.newPage({ baseURL: operator.url });
  await Promise.all([startWork(page), startWork(other)]);
  await other.evaluate('window.heard = []; instance().messageBroker.subscribe((message) => heard.push(message))');
  const message = { type: 'setCellManually', fromUserId: 1, pickPointId: 100001, payload: { buyerId: '7', cellFrom: 1, cellTo: 2 } };

  async function expectDelivery() {
    await expect.poll(() => operator.notifier.sockets).toEqual([OWN_POINTS, OWN_POINTS]);
    // The server counts a socket a moment before its device knows that it is open.
    const sendAndListen = async () => {
      await page.evaluate(`instance().messageBroker.send(${JSON.stringify(message)})`);
      return other.evaluate('heard.splice(0)');
    };
    await expect.poll(sendAndListen).toContainEqual(message);
  }

  await expectDelivery();
  operator.notifier.drop();
  await other.evaluate('heard.length = 0');
  await expectDelivery();
  await other.close();
});

async function open(page: Page) {
  await page.goto('/');
  await expect(button(page, 'Войти')).toBeVisible();
}

test('rows survive a reload; a second tab draws at once and gets the database when the first closes', async ({ page, context }) => {
  const row = { storeId: 'a', status: 'GOODS_READY', info: { name: 'Кеды' } };
  const read = 'db.goods.where("status").equals("GOODS_READY").toArray()';
  await open(page);
  await page.evaluate(`db.goods.put(${JSON.stringify(row)})`);
  await open(page);
  expect(await page.evaluate(read)).toEqual([row]);

  const second = await context.newPage();
  await open(second);
  await second.evaluate(`void ${read}.then((rows) => { window.rows = rows; })`);
  await expect.poll(() => second.evaluate('navigator.locks.query().then(({ pending }) => pending.length)')).toBe(1);
  expect(await second.evaluate('window.rows')).toBeUndefined();

  await page.close();
  await expect.poll(() => second.evaluate('window.rows')).toEqual([row]);
});
