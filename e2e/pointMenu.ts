import type { Page } from '@playwright/test';
import { button, expect, text } from './test';

export async function openFromMenu(page: Page, entry: string, externalId = 100001) {
  await button(page, `Меню ПВЗ ${externalId}`).click();
  await text(page, entry).click();
}

export async function attach(page: Page, label: string) {
  await button(page, `Добавить файл: ${label}`).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Файлы').click();
  await (await chooser).setFiles('operator/samples/photo.png');
  await expect(button(page, `Вложение: ${label}`)).toBeVisible();
}

export const field = (page: Page, label: string) => page.getByLabel(label, { exact: true });

export async function dragMap(page: Page, pixels: number) {
  await page
    .getByRole('application', { name: 'Карта', exact: true })
    .and(page.locator('[aria-busy=false]'))
    .hover({ position: { x: 150, y: 160 } });
  const box = await page.getByRole('application').boundingBox();
  await page.mouse.down();
  await page.mouse.move((box?.x ?? 0) + 150 + pixels, (box?.y ?? 0) + 160, { steps: 4 });
  await page.mouse.up();
}
