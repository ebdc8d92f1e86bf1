export type SavedDocument = {
  /** Leaving the system's dialog is no failure, here and in `share`. */
  print(): Promise<void>;
  /** False when the device cannot share. */
  share(): Promise<boolean>;
};

/** Replaces a file of the same name. The name must be free of anything that makes it a path. */
export type SaveDocument = (name: string, base64: string, mimeType?: string) => Promise<SavedDocument>;
