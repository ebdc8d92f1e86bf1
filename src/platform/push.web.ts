import type { Push } from './push.types';

const never = () => () => {};

/** No push reaches a browser. */
export const push: Push = {
  isPhysicalDevice: false,
  createChannel: async () => {},
  hasPermission: async () => false,
  requestPermission: async () => false,
  getPlatformToken: () => Promise.reject(new Error('A browser has no push token')),
  getMessagingToken: async () => null,
  onMessagingToken: never,
  presentInForeground: () => {},
  onMessage: never,
  show: async () => {},
  wasTapped: () => false,
  onTap: never,
};
