import { Alert } from 'react-native';
import type { ShowAlert } from './alert.types';

export const showAlert: ShowAlert = (title, message, buttons, options) => Alert.alert(title, message, buttons, options);

/** On a phone the system draws the alerts. This file ends in .tsx like its browser twin: the bundler would take a .ts before a .web.tsx. */
export const AlertHost = (): null => null;
