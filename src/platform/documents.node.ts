import type { SaveDocument } from './documents.types';

/** What a test sees of the documents folder, and how it sets up the device. */
export const documents = {
  saved: new Map<string, Buffer>(),
  printed: [] as string[],
  shared: [] as string[],
  canShare: true,
  /** Saving, printing and sharing fail with it. */
  failure: undefined as Error | undefined,
};

function failIfAsked() {
  if (documents.failure) throw documents.failure;
}

export const saveDocument: SaveDocument = async (name, base64) => {
  failIfAsked();
  documents.saved.set(name, Buffer.from(base64, 'base64'));
  return {
    async print() {
      failIfAsked();
      documents.printed.push(name);
    },
    async share() {
      failIfAsked();
      if (documents.canShare) documents.shared.push(name);
      return documents.canShare;
    },
  };
};
