import { version } from '../../package.json';
import { mockTexts, password } from '../../scripts/notInRelease.json';
import { button, expect, signIn, test, text } from '../test';
import { arrivalOf, scriptsWith } from './scripts';

test.use({ build: 'dist-release' });

test('a release shows its version and has no way to the tools, nor their data', async ({ page, operator, build }) => {
  operator.state.appSettings.requestsListAvailable = true;
  await signIn(page);
  await expect(button(page, /Москва, ул. Тверская, 12/)).toBeVisible();
  await expect(text(page, version)).toBeVisible();
  await expect(page.getByTestId('requestsListTarget')).toHaveCount(0);
  await expect(button(page, 'Запросы')).toHaveCount(0);
  // The recorder and the mock would each have put a function of their own in its place.
  expect(await page.evaluate(() => String(fetch))).toContain('[native code]');

  expect(scriptsWith(build, 'requestsListScreen')).not.toEqual([]);
  for (const secret of [password, ...mockTexts]) expect(scriptsWith(build, secret), secret).toEqual([]);
});

test('the first file holds the sign-in, and neither the PDF library nor the map', ({ build }) => {
  expect(arrivalOf(build, 'Код подтверждения')).toBe('at the start');
  expect(arrivalOf(build, '%PDF-')).toBe('later');
  expect(arrivalOf(build, 'leaflet-pane')).toBe('later');
});
