import type { Ref } from 'react';
import type { View } from 'react-native';

/** On a phone a screen reader begins with a sheet's heading, and needs no name for the sheet. */
export const nameDialog: Ref<View> | undefined = undefined;
