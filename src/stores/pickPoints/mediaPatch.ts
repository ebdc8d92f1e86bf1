import { fileService } from '@/api/fileService';
import { PhotoType } from '@/api/PhotoType';
import { isLocalFile } from '@/helpers/localFile';
import { FileEntityType } from '@/stores/enums';
import { currentKind, type MediaEntry } from './media';
import type { PickPoint } from './PickPoint';

// Not the kinds that `getMedia` files as documents: a payment document is uploaded as a photo, the plans of a new area as documents.
const UPLOADED_AS_DOCUMENT = new Set<PhotoType | undefined>([
  PhotoType.leaseDocument,
  PhotoType.btiDocument,
  PhotoType.leaseDocumentEditArea,
  PhotoType.btiDocumentEditArea,
]);

const holds = (entries: readonly MediaEntry[], url: string) => entries.some((entry) => entry.url === url);

async function keepOrUpload(
  entries: readonly MediaEntry[],
  isStored: (url: string) => boolean,
  upload: (fresh: MediaEntry[]) => Promise<MediaEntry[]>,
) {
  const fresh = entries.filter(({ url }) => !isStored(url));
  return [...entries.filter(({ url }) => isStored(url)), ...(fresh.length ? await upload(fresh) : [])];
}

/** The server keeps all media in one list, so the stored kinds for which a form has no slot are sent again with the form's. */
export function withUntouchedMedia(point: PickPoint, slots: readonly MediaEntry[]): MediaEntry[] {
  const touched = new Set(slots.map(({ type }) => type));
  return [...[...point.photos, ...point.documents].filter(({ type }) => !touched.has(currentKind(type))), ...slots];
}

/** The point's photos, then its documents, as the server will hold them. */
export async function uploadNewMedia(point: PickPoint, media: readonly MediaEntry[]): Promise<MediaEntry[]> {
  const photos = await keepOrUpload(
    media.filter(({ type }) => !UPLOADED_AS_DOCUMENT.has(type)),
    (url) => holds(point.photos, url) || holds(point.documents, url),
    (fresh) => fileService.uploadPhotos(point.id, fresh, FileEntityType.pickPoint),
  );
  const documents = await keepOrUpload(
    media.filter(({ type }) => UPLOADED_AS_DOCUMENT.has(type)),
    (url) => holds(point.documents, url) || (!isLocalFile(url) && url.includes('http')),
    (fresh) => fileService.uploadDocuments(point.id, fresh, FileEntityType.document),
  );
  return [...photos, ...documents];
}
