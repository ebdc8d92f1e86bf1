import type { LinkingOptions } from '@react-navigation/native';

/** A phone has no deep links, and its back key reaches the navigator by itself. */
export const linking: LinkingOptions<object> | undefined = undefined;

/**
 * The browser's back button calls the handler in place of leaving the screen: that of the window opened last, and only without a
 * window that of what lies under them all. Gives the function that stops listening.
 */
export const onBrowserBack = (_handler: () => void, _isUnderWindows?: boolean) => () => {};
