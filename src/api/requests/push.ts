import { service } from './service';
import { snake } from './wire';

const push = service('push');

type PushHistory = { data?: { title: string; message: string; date: string }[]; total?: number };

export const pushNotificationProvider = {
  updateFirebasePushToken: (device: { userId: number; deviceToken: string; deviceType: number; deviceId: string }) =>
    push.camel.post('/user/token/update', snake(device, ['userId', 'deviceToken', 'deviceType', 'deviceId'])),
  getPushNotificationsList: ({ pageIndex, pageSize }: { pageIndex: number; pageSize: number }) =>
    push.camel.get<PushHistory>('/user/push/history/list', { page: pageIndex, page_size: pageSize }),
};
