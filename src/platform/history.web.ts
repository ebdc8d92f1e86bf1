import type { LinkingOptions } from '@react-navigation/native';

/** Lets the browser's back button go back one screen. The address never changes, so it holds no parameters and a reload starts afresh. */
export const linking: LinkingOptions<object> | undefined = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: () => location.pathname + location.search,
};
