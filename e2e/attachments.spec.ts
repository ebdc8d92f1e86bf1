import { writeFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { stubPrinting } from './printing';
import { button, expect, test, text } from './test';

test.use({
  launchOptions: async ({ launchOptions }, use) =>
    use({ ...launchOptions, args: ['--use-fake-ui-for-media-stream', '--use-fake-device-for-media-stream'] }),
});

const addTile = (page: Page) => button(page, 'Добавить файл');
const tiles = (page: Page) => button(page, 'Вложение');

async function attach(page: Page, file: string | { name: string; mimeType: string; buffer: Buffer }) {
  await addTile(page).click();
  await expect(text(page, 'Добавление фото/видео')).toBeVisible();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Файлы').click();
  await (await chooser).setFiles(file);
}

test('a file is attached and removed; one that the server would refuse gets no tile', async ({ page }) => {
  await page.goto('/?gallery');
  await attach(page, 'operator/samples/photo.png');
  await expect(tiles(page).locator('img')).toHaveAttribute('src', /^blob:.*#photo\.png$/);

  await button(page, 'Удалить файл').click();
  await expect(text(page, 'Вы точно хотите удалить фото/видео?')).toBeVisible();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Удалить' }).click();
  await expect(tiles(page)).toHaveCount(0);

  // On the disk: handing the browser 15 MB through its debugging channel takes many seconds.
  const large = test.info().outputPath('план.pdf');
  writeFileSync(large, Buffer.alloc(15 * 1024 * 1024 + 1));
  await attach(page, large);
  await expect(text(page, 'Ошибка выбора файла')).toBeVisible();
  await expect(text(page, 'Нельзя загрузить файл план.pdf. Максимальный размер файла 15мб.')).toBeVisible();

  await attach(page, { name: 'IMG_1.MOV', mimeType: 'video/quicktime', buffer: Buffer.alloc(1) });
  await expect(text(page, 'Подходит только видео в формате MP4')).toBeVisible();
  await expect(tiles(page)).toHaveCount(0);
});

test('the camera takes a photo and records an MP4', async ({ page }) => {
  await page.goto('/?gallery');
  await addTile(page).click();
  await button(page, 'Камера').click();
  await button(page, 'Сделать снимок').click();
  await expect(text(page, 'image/jpeg')).toBeVisible();

  await addTile(page).click();
  await button(page, 'Камера').click();
  await button(page, 'Начать запись').click();
  await expect(button(page, 'Назад')).toBeDisabled();
  const filmed = () =>
    page
      .getByRole('dialog')
      .locator('video')
      .evaluate((video: HTMLVideoElement) => video.currentTime);
  // The preview runs already, while the recording still waits for the microphone.
  const begin = await filmed();
  await expect.poll(filmed).toBeGreaterThan(begin + 2);
  await button(page, 'Остановить запись').click();
  await expect(text(page, 'image/jpeg, video/mp4')).toBeVisible();
});

test('a written document is downloaded and printed', async ({ page }) => {
  const printed = await stubPrinting(page);
  await page.goto('/?gallery');
  const download = page.waitForEvent('download');
  await button(page, 'Создать документ').click();
  expect((await download).suggestedFilename()).toBe('512.pdf');
  await button(page, 'Печать').click();
  await expect.poll(() => printed).toEqual(['512.pdf']);
});
