import type { Device } from './device.types';

/** A browser tells nothing about the machine under it. It needs a name all the same: a device without one is never asked for its camera. */
export const device: Device = { name: 'Браузер', brand: null, osVersion: null, isTablet: false, androidId: () => null };
