import { Platform } from 'react-native';

/** "android", "ios" or "web". A browser is neither platform, so every branch on the two flags needs a third answer. */
export const platformName: string = Platform.OS;
export const isIOS = platformName === 'ios';
export const isAndroid = platformName === 'android';
