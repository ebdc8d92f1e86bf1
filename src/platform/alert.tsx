import { Alert, AppState } from 'react-native';
import type { ShowAlert } from './alert.types';
import { isIOS } from './os';

export const showAlert: ShowAlert = (title, message, buttons, options) => {
  const show = () => Alert.alert(title, message, buttons, options);
  if (!isIOS || AppState.currentState !== 'background') return show();
  // An iPhone has no window for it now, and would never show it.
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    subscription.remove();
    show();
  });
};

/** On a phone the system draws the alerts. This file ends in .tsx like its browser twin: the bundler would take a .ts before a .web.tsx. */
export const AlertHost = (): null => null;
