import { service } from '@/api/requests/service';
import { snake } from '@/api/requests/wire';

export const pushNotificationProvider = {
  updateFirebasePushToken: async (device: { userId: number; deviceToken: string; deviceType: number; deviceId: string }) =>
    (await service('push').camel.post<object>('/user/token/update', snake(device, ['userId', 'deviceToken', 'deviceType', 'deviceId']))) ??
    null,
};
