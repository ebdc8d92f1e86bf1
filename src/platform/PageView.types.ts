import type { StyleProp, ViewStyle } from 'react-native';

export interface PageViewProps {
  /** An address that is not on the web gives an empty page. */
  source: { url: string } | { html: string };
  /** Gets the links that the view does not follow: those of an HTML text, and those that lead off the web. A browser opens them itself. */
  openOutside: (url: string) => unknown;
  /** Also after a failure. */
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const isOnTheWeb = (url: string): boolean => /^https?:\/\//i.test(url);
