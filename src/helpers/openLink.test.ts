import * as links from '@/platform/links';
import * as messages from './messages';
import { openLink } from './openLink';

const opener = jest.spyOn(links, 'openUrl');
beforeEach(() => opener.mockClear());

test.each([
  ['https://example.com/a?b=data:c', 'https://example.com/a?b=data:c'],
  ['www.example.com/a', 'https://www.example.com/a'],
  ['tg://resolve?domain=help', 'tg://resolve?domain=help'],
  ['+7 900 123-45-', 'tel:+790012345'],
  ['[8]-900 123 45 67 ', 'tel:89001234567'],
])('%s opens as %s', async (href, target) => {
  await openLink(href);
  expect(opener.mock.calls).toEqual([[target]]);
});

test.each([
  'javascript:alert(1)',
  ' JaVa\tScRiPt :1',
  '\u0001java\nscript:1',
  'DATA:text/html,1',
  'file:///etc',
  'intent://a#Intent;end',
  '',
  null,
])('%j is refused', async (href) => {
  await openLink(href);
  expect(opener).not.toHaveBeenCalled();
});

test('a failing opener becomes a message without the address', async () => {
  const shown = jest.spyOn(messages, 'showError').mockImplementation();
  opener.mockRejectedValueOnce(new Error('No handler for app://secret'));
  await openLink('app://secret');
  expect(shown.mock.calls).toEqual([['Не удалось открыть ссылку']]);
});
