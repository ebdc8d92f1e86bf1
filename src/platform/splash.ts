import { hide, preventAutoHideAsync } from 'expo-splash-screen';

export const holdSplash = () => void preventAutoHideAsync();
export const hideSplash = () => hide();
