export { openUrl as openInAppBrowser } from './links.node';

const listeners = new Set<(url: string) => void>();

export function closeInAppBrowser(): void {}

export function onAppUrl(listener: (url: string) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** As if the system had opened the application with this address. */
export function openAppUrl(url: string): void {
  for (const listener of listeners) listener(url);
}
