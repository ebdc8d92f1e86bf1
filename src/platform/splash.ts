import { hide, preventAutoHideAsync } from 'expo-splash-screen';

let onHidden: () => void;

/** Resolves once the first screen has taken the splash screen's place. */
export const splashHidden = new Promise<void>((resolve) => {
  onHidden = resolve;
});

export const holdSplash = () => void preventAutoHideAsync();

export function hideSplash() {
  hide();
  onHidden();
}
