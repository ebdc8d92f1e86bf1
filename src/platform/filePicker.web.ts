import { blobAddress } from './blobAddress';
import type { LibraryKind, PickedFile } from './filePicker.types';

async function pick(accept: string): Promise<PickedFile | undefined> {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept, hidden: true });
  // Safari reports nothing from an input that stands outside the page.
  document.body.append(input);
  await new Promise((answered) => {
    input.addEventListener('change', answered);
    input.addEventListener('cancel', answered);
    input.click();
  });
  input.remove();
  const file = input.files?.[0];
  return file && { uri: blobAddress(file, file.name), name: file.name, mimeType: file.type || undefined, size: file.size };
}

const ACCEPTED: Record<LibraryKind, string> = { images: 'image/*', videos: 'video/*', all: 'image/*,video/*' };

export const pickFromLibrary = (kind: LibraryKind) => pick(ACCEPTED[kind]);

export const pickDocument = () => pick('');

/** A browser asks for each file by itself. */
export const requestPickerAccess = async (): Promise<boolean> => true;
