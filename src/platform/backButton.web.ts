import type * as onPhone from './backButton';

/** A browser has no such button, and React Native's own module logs an error there. */
export const onHardwareBack: typeof onPhone.onHardwareBack = () => () => {};
