import { printAsync } from 'expo-print';
import { shareAsync } from 'expo-sharing';
import { saveDocument } from './documents';

jest.mock('expo-file-system', () => ({
  Paths: {},
  File: class {
    create() {}
    write() {}
  },
}));
jest.mock('expo-print', () => ({ printAsync: jest.fn(async () => {}) }));
jest.mock('expo-sharing', () => ({ isAvailableAsync: async () => true, shareAsync: jest.fn(async () => {}) }));

test('a document that the system cannot print goes to an application that can', async () => {
  await (await saveDocument('512.pdf', '', 'application/pdf')).print();
  expect([jest.mocked(printAsync).mock.calls.length, jest.mocked(shareAsync).mock.calls.length]).toEqual([1, 0]);
  await (await saveDocument('Инвентаризация.xlsx', '', 'application/vnd.ms-excel')).print();
  expect([jest.mocked(printAsync).mock.calls.length, jest.mocked(shareAsync).mock.calls.length]).toEqual([1, 1]);
});
