import type { LinkingOptions } from '@react-navigation/native';

/** A phone has no deep links, and its back key reaches the navigator by itself. */
export const linking: LinkingOptions<object> | undefined = undefined;
