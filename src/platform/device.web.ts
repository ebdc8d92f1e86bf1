import type { Device } from './device.types';

/** A browser tells nothing about the machine under it. */
export const device: Device = {
  isPhysical: true,
  name: 'Браузер',
  brand: null,
  osVersion: null,
  isTablet: false,
  androidId: () => null,
};
