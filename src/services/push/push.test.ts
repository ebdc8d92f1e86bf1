import { push } from '@/platform/push';
import type { PushMessage } from '@/platform/push.types';
import { instance } from '@/stores/holder';
import { signedInApp, withOperator } from '@/testing/app';
import { initPushNotificationService, subscribeToForegroundMessages } from './messages';
import { pushServiceStore } from './pushServiceStore';
import { disablePushNotificationService, enablePushNotificationService, registerForPushNotificationsAsync } from './registration';

const operator = withOperator();
beforeEach(async () => {
  await signedInApp(operator);
  await disablePushNotificationService();
  pushServiceStore.setFirebasePushToken('');
});

test.each([
  ['an emulator', false, false, { isPermission: true }],
  ['a phone that refuses', true, false, { isPermission: false }],
  ['a phone that allows', true, true, { isPermission: true, token: 'platform' }],
])('the platform token of %s', async (_, isPhysical, allows, expected: { isPermission: boolean; token?: string }) => {
  jest.replaceProperty(push, 'isPhysicalDevice', isPhysical);
  jest.spyOn(push, 'requestPermission').mockResolvedValue(allows);
  jest.spyOn(push, 'getPlatformToken').mockResolvedValue('platform');
  expect(await registerForPushNotificationsAsync()).toEqual(expected);
  expect(instance().appStore.deviceToken).toBe(expected.token ?? '');
});

test('the messaging token is registered once there is one, even without permission, and outlives disabling', async () => {
  const { appStore } = instance();
  const { user_id } = appStore.user.info;
  await pushServiceStore.updateFirebasePushToken(user_id);
  jest.spyOn(push, 'getMessagingToken').mockResolvedValue('messaging');
  await enablePushNotificationService();
  await disablePushNotificationService();
  await pushServiceStore.updateFirebasePushToken(user_id);
  const device_id = await appStore.getDeviceUuid();
  expect(operator.requests('/push-api/').map(({ body }) => body)).toEqual([
    { user_id, device_token: 'messaging', device_type: 0, device_id },
  ]);
});

test('the token is asked for every six seconds, by one chain, which disabling ends', async () => {
  jest.useFakeTimers();
  const listeners = new Set<(token: string) => void>();
  jest.spyOn(push, 'onMessagingToken').mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  const ask = jest.spyOn(push, 'getMessagingToken').mockRejectedValue(new Error());
  void enablePushNotificationService();
  await jest.advanceTimersByTimeAsync(0);
  void enablePushNotificationService();
  await jest.advanceTimersByTimeAsync(12_000);
  expect([ask.mock.calls.length, listeners.size]).toEqual([4, 1]);

  for (const listener of listeners) listener('refreshed');
  await disablePushNotificationService();
  ask.mockResolvedValue('late');
  await jest.advanceTimersByTimeAsync(60_000);
  expect([ask.mock.calls.length, listeners.size, pushServiceStore.firebasePushToken]).toEqual([4, 0, 'refreshed']);
});

test.each<[PushMessage, object[]]>([
  [{ data: { title: 'a', message: 'b' }, notification: { title: 'c', body: 'd' } }, [{ title: 'a', body: 'b' }]],
  [{ data: { message: 'b' }, notification: { title: 'c', body: 'd' } }, [{ title: 'c', body: 'b' }]],
  [{ data: {}, notification: null }, []],
])('the message %j in the foreground shows %j', (message, shown) => {
  const show = jest.spyOn(push, 'show').mockRejectedValue(new Error());
  const onMessage = jest.spyOn(push, 'onMessage');
  subscribeToForegroundMessages();
  onMessage.mock.calls[0]?.[0](message);
  expect(show.mock.calls.flat()).toEqual(shown);
});

test('a start from a notification counts as a click, a failed question does not', async () => {
  const wasTapped = jest.spyOn(push, 'wasTapped').mockImplementation(() => {
    throw new Error();
  });
  await initPushNotificationService();
  expect(instance().appStore.hasPushClick).toBe(false);
  wasTapped.mockReturnValue(true);
  await initPushNotificationService();
  expect(instance().appStore.hasPushClick).toBe(true);
});
