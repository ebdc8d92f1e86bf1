import { Linking } from 'react-native';
import { platformName } from './os';

/** Hands the address to the system as it is, and fails when nothing takes it. */
export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** Never fails. */
export async function canOpenUrl(url: string): Promise<boolean> {
  // A page cannot learn which applications are installed, and the library says yes to everything.
  if (platformName === 'web') return /^(https?|tel|mailto):/i.test(url);
  try {
    return await Linking.canOpenURL(url);
  } catch {
    return false;
  }
}
