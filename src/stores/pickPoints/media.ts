import { PhotoType } from '@/api/PhotoType';

/** A photo, video or document of a point or an order. */
export interface MediaEntry {
  /** A local address only while a form has not uploaded the file. */
  url: string;
  type?: PhotoType;
  isPublic?: boolean;
  /** Videos only. */
  name?: string;
  /** Videos only. */
  format?: string;
  /** Documents only. */
  date?: string;
}

/** Kinds of photos that older records still carry. */
const OLD_KINDS: Partial<Record<PhotoType, PhotoType>> = {
  insidePhoto: PhotoType.surveillanceInWarehousePhoto,
  counterPhoto: PhotoType.clientAreaPhoto,
};

export const currentKind = (type: PhotoType | undefined) => (type && OLD_KINDS[type]) ?? type;

const DOCUMENT_TYPES = new Set<PhotoType | undefined>([PhotoType.leaseDocument, PhotoType.btiDocument, PhotoType.paymentDocument]);

/** Fails on a text that is neither blank nor a JSON list. */
export function getMedia(actualUrls: string | null | undefined) {
  const media: Record<'videos' | 'photos' | 'documents', MediaEntry[]> = { videos: [], photos: [], documents: [] };
  if (!actualUrls?.trim()) return media;
  const entries: unknown = JSON.parse(actualUrls);
  if (!Array.isArray(entries)) throw new Error('The media of a point are not a list');
  for (const entry of entries as MediaEntry[]) {
    if (entry.type === PhotoType.video) media.videos.push(entry);
    else if (DOCUMENT_TYPES.has(entry.type)) media.documents.push(entry);
    else media.photos.push(entry);
  }
  return media;
}
