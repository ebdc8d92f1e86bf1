import { dismissBrowser, openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { isIOS } from './os';

/** Shows the page above the application, in the system's own browser. */
export async function openInAppBrowser(url: string): Promise<void> {
  await openBrowserAsync(url);
}

/** Android brings the application to the front by itself. */
export function closeInAppBrowser(): void {
  if (isIOS) dismissBrowser().catch(() => {});
}

/** Reports each address with which the system opens the running application. The result stops that. */
export function onAppUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
