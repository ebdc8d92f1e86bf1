import { push } from '@/platform/push';
import type { PushMessage } from '@/platform/push.types';
import { pushClickNavigator } from './pushClickNavigator';

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

function showMessage({ data = {}, notification }: PushMessage) {
  if (!notification && Object.keys(data).length === 0) return;
  push.show({ title: textOf(data.title) || notification?.title, body: textOf(data.message) || notification?.body }).catch(() => {});
}

export const subscribeToForegroundMessages = () => push.onMessage(showMessage);

export const subscribeToNotificationTaps = () => push.onTap(pushClickNavigator.navigate);

/** Acts on the notification that started the application. */
export async function initPushNotificationService() {
  try {
    if (push.wasTapped()) pushClickNavigator.navigate();
  } catch {
    // A device that cannot tell starts as usual.
  }
}
