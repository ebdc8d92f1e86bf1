import type { Page } from '@playwright/test';

/** Call before the page opens. The test browser has no PDF viewer: this plays one, and the list gets the name of each printed file. */
export async function stubPrinting(page: Page): Promise<string[]> {
  const printed: string[] = [];
  await page.exposeFunction('notePrint', (name: string) => printed.push(name));
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'pdfViewerEnabled', { value: true });
    new MutationObserver((changes) => {
      for (const frame of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
        if (!(frame instanceof HTMLIFrameElement && frame.src.startsWith('blob:') && frame.contentWindow)) continue;
        frame.contentWindow.print = () => Reflect.get(window, 'notePrint')(frame.title);
        frame.dispatchEvent(new Event('load'));
      }
    }).observe(document, { childList: true, subtree: true });
  });
  return printed;
}
