import { fileService } from '@/api/fileService';
import type { TicketFiles } from '@/api/requests/support.types';
import { errorText } from '@/helpers/errorText';
import { type AttachedFile, getFileType } from '@/helpers/fileKinds';
import { FileEntityType } from '@/stores/enums';

export class TicketFilesLoadingError extends Error {
  static readonly errorName = 'TicketFilesLoadingError';
  override name = TicketFilesLoadingError.errorName;
}

export const isUploadFailure = (error: unknown): error is Error =>
  error instanceof Error && error.name === TicketFilesLoadingError.errorName;

export function createTicketFilesDTO(addresses: readonly string[]): TicketFiles {
  const ofKind = (kind: string) => addresses.filter((address) => getFileType(address) === kind);
  return { document_urls: ofKind('document'), video_urls: ofKind('video'), image_urls: ofKind('photo') };
}

export async function uploadAttachments(files: readonly AttachedFile[]): Promise<TicketFiles> {
  try {
    return createTicketFilesDTO(await Promise.all(files.map((file) => fileService.getUploadedTicketFileUrl(file, FileEntityType.ticket))));
  } catch (error) {
    throw new TicketFilesLoadingError(errorText(error));
  }
}
