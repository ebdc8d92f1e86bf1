import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';

/** Asks only when the permission is not there yet. Never fails. */
export async function requestLocationAccess(): Promise<boolean> {
  try {
    return (await getForegroundPermissionsAsync()).granted || (await requestForegroundPermissionsAsync()).granted;
  } catch {
    return false;
  }
}
