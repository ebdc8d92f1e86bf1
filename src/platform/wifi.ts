// biome-ignore lint/correctness/useReactNativePlatformComponents: only asked on Android, and browsers have a twin of this file
import { NativeModules, PermissionsAndroid } from 'react-native';
import { platformName } from './os';
import type { Wifi } from './wifi.types';

/** The native side of `react-native-wifi-reborn`. */
function manager() {
  if (!NativeModules.WifiManager) throw new Error('Эта сборка приложения не умеет подключаться к Wi-Fi');
  return NativeModules.WifiManager;
}

export const wifi: Wifi = {
  platform: platformName,
  async requestLocationPermission() {
    const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.ACCESS_FINE_LOCATION, {
      title: 'Для подключений Wi-Fi требуется разрешение на определение местоположения.',
      message: 'Этому приложению требуется разрешение на определение местоположения, так как оно требуется для сканирования сетей Wi-Fi.',
      buttonNegative: 'Отклонить',
      buttonPositive: 'Позволить',
    });
    return answer === PermissionsAndroid.RESULTS.GRANTED;
  },
  join: async (ssid, password) => manager().connectToProtectedSSID(ssid, password, false, false),
  leaveCurrent: async () => manager().disconnect(),
  leave: async (ssid) => manager().disconnectFromSSID(ssid),
};
