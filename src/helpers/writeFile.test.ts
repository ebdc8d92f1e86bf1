import { pressAlertButton, shownAlerts } from '@/platform/alert.node';
import { documents } from '@/platform/documents.node';
import { currentFlash } from './flash';
import { writeFile } from './writeFile';

const label = { fileName: '512', format: 'pdf', base64: btoa('%PDF') };
const offered = () => shownAlerts.at(-1)?.buttons?.map(({ text }) => text);

beforeEach(() => {
  Object.assign(documents, { saved: new Map(), printed: [], shared: [], canShare: true, failure: undefined });
  shownAlerts.length = 0;
});

test.each([
  ['Инвентаризация', 'xlsx', 'Инвентаризация.xlsx'],
  ['../../shared_prefs/auth', 'xml', '___.._shared_prefs_auth.xml'],
  ['..\\a\u0000b\n', 'pdf', '___a_b_.pdf'],
  ['', '.', '__'],
  ['512', 'pdf/../../x', '512.pdf_.._.._x'],
])('%j as %j stays in the folder as %j', async (fileName, format, name) => {
  await writeFile({ ...label, fileName, format });
  expect([...documents.saved.keys()]).toEqual([name]);
});

test('a saved document is offered for the actions that were asked for', async () => {
  await writeFile({ ...label, print: true, share: true });
  expect(shownAlerts).toMatchObject([{ title: 'Документ создан', options: { cancelable: true } }]);
  expect(offered()).toEqual(['Печать', 'Поделиться']);
  await pressAlertButton('Печать');
  await pressAlertButton('Поделиться');
  expect(documents).toMatchObject({ printed: ['512.pdf'], shared: ['512.pdf'] });
});

test('on a device that cannot share, only opening says so', async () => {
  documents.canShare = false;
  await writeFile({ ...label, share: true, open: true });
  await pressAlertButton('Поделиться');
  expect(shownAlerts).toHaveLength(1);
  await pressAlertButton('Открыть');
  expect(shownAlerts.at(-1)?.title).toBe('Открытие файла недоступно');
});

test('a failure to print is shown, and one to save reaches the caller before any dialog', async () => {
  await writeFile({ ...label, print: true });
  documents.failure = new Error('Нет места');
  await pressAlertButton('Печать');
  expect(currentFlash()).toMatchObject({ message: 'Ошибка печати', description: 'Нет места' });

  await expect(writeFile(label)).rejects.toThrow('Нет места');
  expect(shownAlerts).toHaveLength(1);
});
