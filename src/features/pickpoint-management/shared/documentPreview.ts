import { requests } from '@/api/requests';
import { hostUrl } from '@/platform/settings';

/** The picture of a document that the operator serves only to its owner; nothing for any other address. */
export async function loadDocumentPreview(url: string): Promise<string | undefined> {
  // The request carries the user's token, and the address comes from a stored record.
  if (!url.startsWith(`${hostUrl('main')}/api/v2/manage/orders/images`)) return undefined;
  return (await requests.getSecretImages(url)).file;
}
