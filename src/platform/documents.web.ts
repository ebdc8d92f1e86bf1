import type { SaveDocument } from './documents.types';

let printFrame: HTMLIFrameElement | undefined;

/** Through a frame: the page's own `print` would print the screen. The frame stays, since nothing tells when the printing has ended. */
async function print(file: File, address: string) {
  if (file.type !== 'application/pdf' || !navigator.pdfViewerEnabled) throw new Error('Откройте скачанный файл и напечатайте его');
  printFrame?.remove();
  const frame = (printFrame = Object.assign(document.createElement('iframe'), { src: address, title: file.name }));
  frame.style.cssText = 'position: fixed; width: 0; height: 0; visibility: hidden';
  await new Promise((loaded) => {
    frame.onload = loaded;
    document.body.append(frame);
  });
  frame.contentWindow?.print();
}

async function share(file: File) {
  const content = { files: [file] };
  if (!navigator.canShare?.(content)) return false;
  await navigator.share(content).catch((error: Error) => {
    if (error.name !== 'AbortError') throw error;
  });
  return true;
}

/** A browser's documents folder is its downloads. */
export const saveDocument: SaveDocument = async (name, base64, mimeType = 'application/octet-stream') => {
  const file = new File([Uint8Array.from(atob(base64), (char) => char.charCodeAt(0))], name, { type: mimeType });
  const address = URL.createObjectURL(file);
  Object.assign(document.createElement('a'), { href: address, download: name }).click();
  return { print: () => print(file, address), share: () => share(file) };
};
