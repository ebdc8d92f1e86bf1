import { useState } from 'react';
import { fileService } from '@/api/fileService';
import { errorText } from '@/helpers/errorText';
import { type FileType, getFileExtension, getFileType } from '@/helpers/fileKinds';
import { showError } from '@/helpers/messages';
import type { FileEntityType } from '@/stores/enums';

export type MediaItem = { url: string; type: FileType };

/** `upload` never fails: it shows what went wrong and gives fewer items than it got paths. */
export function useUploadFiles(entityId: number, entityType: FileEntityType) {
  const [uploading, setUploading] = useState(false);

  async function upload(paths: readonly string[]): Promise<MediaItem[]> {
    const stored: MediaItem[] = [];
    setUploading(true);
    try {
      const answers = await Promise.all(paths.map((path) => fileService.uploadVideo(path, getFileExtension(path), entityId, entityType)));
      for (const answer of answers) {
        if (!answer?.imageUrl) throw new Error('Не удалось загрузить фото/видео');
        stored.push({ url: answer.imageUrl, type: getFileType(answer.imageUrl) });
      }
    } catch (error) {
      showError('Ошибка', errorText(error));
    }
    setUploading(false);
    return stored;
  }

  return { uploading, upload };
}
