import { later } from '@/helpers/later';

type Unsubscribe = () => void;

/** A notification that arrives while the application is in view is shown as an alert, without sound or badge. */
export function setForegroundPresentation() {
  return later('push.setForegroundPresentation');
}

export function installBackgroundMessageHandler() {
  return later('push.installBackgroundMessageHandler');
}

export function subscribeToForegroundMessages(): Unsubscribe | undefined {
  return later('push.subscribeToForegroundMessages');
}

/** Calls back for the last notification opened with its default action, and for every further one. */
export function subscribeToNotificationTaps(_onTap: () => void): Unsubscribe | undefined {
  return later('push.subscribeToNotificationTaps');
}

export async function initPushNotificationService(): Promise<void> {
  return later('push.initPushNotificationService');
}
