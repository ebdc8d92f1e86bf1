export async function openInAppBrowser(url: string): Promise<void> {
  window.open(url, '_blank', 'noopener');
}

export function closeInAppBrowser(): void {}

/** No system opens a page by a scheme of its own. `dispatchEvent(new CustomEvent('appurl', { detail: address }))` stands in for it. */
export function onAppUrl(listener: (url: string) => void): () => void {
  const report = (event: Event) => listener(String((event as CustomEvent).detail));
  window.addEventListener('appurl', report);
  return () => window.removeEventListener('appurl', report);
}
