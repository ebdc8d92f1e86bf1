import { button, expect, openFromDrawer, phones, startWork, test, text } from './test';

test('a disputed replacement leads to the answer of support, and a list of tickets opened before gets the new one on top', async ({
  page,
  operator,
}) => {
  const back = () => button(page, 'Назад').click();
  await startWork(page, phones.owner);
  await openFromDrawer(page, 'Помощь', 'Тикеты');
  await expect(button(page, /#1305/)).toBeVisible();

  await openFromDrawer(page, 'Аналитика и финансы', 'Подмены');
  await text(page, '#100001').click();
  await button(page, /К удержанию/)
    .first()
    .click();
  await button(page, 'Оспорить').click();
  await page.getByLabel('Комментарий к товару').fill('Отправили тот же товар, что приняли');
  await button(page, 'Добавить файл').first().click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Файлы').click();
  await (await chooser).setFiles('operator/samples/video.mp4');
  await expect(button(page, 'Вложение')).toBeVisible();
  for (const link of await page.getByLabel('Прикрепите ссылку на видео').all()) await link.fill('https://disk.example.com/i/video');
  // Left while the video is still sent.
  operator.next('/upload', { delayMs: 1000 });
  await button(page, 'Создать тикет').click();
  await back();
  await expect(button(page, 'Обращение создано')).toBeVisible();

  // The list still has the item without its ticket.
  operator.next('/goods/list', { delayMs: 3000 });
  await back();
  await button(page, /К удержанию/)
    .first()
    .click();
  await expect(button(page, 'Обращение создано')).toBeVisible();

  await page.request.post('/control/ticket-reply', { data: { id: 1312, message: 'Удержание отменим' } });
  await button(page, 'Обращение создано').click();
  await expect(text(page, 'Удержание отменим')).toBeVisible();
  for (const title of ['Подмена', 'Подмены на ПВЗ', 'Подмены']) {
    await back();
    await expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible();
  }
  await openFromDrawer(page, 'Помощь', 'Тикеты');
  await expect(button(page, /#13\d\d/).first()).toContainText('#1312');
});
