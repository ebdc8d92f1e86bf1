/** The address always ends in the file's extension. A cancelled choice gives no file. */
export type PickedFile = { uri: string; name: string; mimeType?: string; size?: number };

export type LibraryKind = 'images' | 'videos' | 'all';
