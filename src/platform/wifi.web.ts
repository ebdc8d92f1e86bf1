import type { Wifi } from './wifi.types';

/**
 * A browser cannot change networks, so it stays where it is: a lock opens if its link can be reached from there.
 * A journey replaces any of this by setting `wifiStandIn` before the page loads.
 */
export const wifi: Wifi = {
  platform: 'android',
  requestLocationPermission: async () => true,
  join: async () => {},
  leave: async () => {},
  ...(globalThis as { wifiStandIn?: Partial<Wifi> }).wifiStandIn,
};
