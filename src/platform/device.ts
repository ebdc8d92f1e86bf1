import { getAndroidId } from 'expo-application';
import { brand, DeviceType, deviceName, deviceType, isDevice, osVersion } from 'expo-device';
import type { Device } from './device.types';
import { isAndroid } from './os';

export const device: Device = {
  isPhysical: isDevice,
  name: deviceName,
  brand,
  osVersion,
  isTablet: deviceType === DeviceType.TABLET,
  androidId: () => (isAndroid ? getAndroidId() : null),
};
