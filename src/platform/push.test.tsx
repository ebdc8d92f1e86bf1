import { push } from './push';

const mockAsk = jest.fn<Promise<string>, []>();

jest.mock('expo', () => ({ requireNativeModule: () => ({ getDevicePushTokenAsync: mockAsk }) }));
jest.mock('expo-device', () => ({}));
jest.mock('expo-notifications', () => ({
  getExpoPushTokenAsync: async ({ devicePushToken }: { devicePushToken: { data: string } }) => ({ data: `for ${devicePushToken.data}` }),
}));

test('both channels share one question to the device, and a failed one is asked anew', async () => {
  mockAsk.mockRejectedValueOnce(new Error('offline')).mockResolvedValue('token');
  await expect(push.getMessagingToken()).rejects.toThrow('offline');
  expect(await Promise.all([push.getPlatformToken(), push.getMessagingToken()])).toEqual(['for token', 'token']);
  expect(mockAsk).toHaveBeenCalledTimes(2);
});
