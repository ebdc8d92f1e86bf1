import { PhotoType } from '@/api/PhotoType';
import { jsonList } from '@/helpers/answers';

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

export function getMedia(actualUrls: string | null | undefined) {
  const media: Record<'videos' | 'photos' | 'documents', MediaEntry[]> = { videos: [], photos: [], documents: [] };
  for (const entry of jsonList<MediaEntry>(actualUrls)) {
    if (entry.type === PhotoType.video) media.videos.push(entry);
    else if (DOCUMENT_TYPES.has(entry.type)) media.documents.push(entry);
    else media.photos.push(entry);
  }
  return media;
}
