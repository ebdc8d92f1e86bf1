import { setItemAsync } from 'expo-secure-store';
import { secretStore } from './secretStore';

jest.mock('expo-secure-store', () => ({ setItemAsync: jest.fn() }));

test('a key reaches the protected storage without the sign that it rejects', async () => {
  await secretStore.set('@pnt-ap.token', 'text');
  expect(setItemAsync).toHaveBeenCalledWith('pnt-ap.token', 'text');
});
