import { getAndroidId } from 'expo-application';
import { brand, DeviceType, deviceName, deviceType, osVersion } from 'expo-device';
import type { Device } from './device.types';
import { isAndroid } from './os';

export const device: Device = {
  name: deviceName,
  brand,
  osVersion,
  isTablet: deviceType === DeviceType.TABLET,
  androidId: () => (isAndroid ? getAndroidId() : null),
};
