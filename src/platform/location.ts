import { Accuracy, getCurrentPositionAsync, getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';

/** Asks only when the permission is not there yet. Never fails. */
export async function requestLocationAccess(): Promise<boolean> {
  try {
    return (await getForegroundPermissionsAsync()).granted || (await requestForegroundPermissionsAsync()).granted;
  } catch {
    return false;
  }
}

/** Asks for no permission, and gives nothing without it. Never fails. */
export async function getDevicePosition(): Promise<{ latitude: number; longitude: number } | undefined> {
  try {
    return (await getCurrentPositionAsync({ accuracy: Accuracy.Highest })).coords;
  } catch {
    return undefined;
  }
}
