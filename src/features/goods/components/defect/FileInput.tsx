import { addPhotoIcon } from '@/Components/files/FilesInput';
import { PhotoItem, type PhotoItemProps, type TileSettings } from '@/Components/files/PhotoItem';
import type { AttachedFile } from '@/helpers/fileKinds';

export interface FileInputProps extends TileSettings, Pick<PhotoItemProps, 'style'> {
  attachedFile?: AttachedFile;
  setAttachedFile: (file: AttachedFile | undefined) => void;
}

/** A slot for one file. */
export function FileInput({ attachedFile, setAttachedFile, ...tile }: FileInputProps) {
  if (tile.readonly && !attachedFile) return null;
  return (
    <PhotoItem
      {...tile}
      photoUri={attachedFile?.uri}
      onTakePhoto={(uri, mimeType) => setAttachedFile(uri ? { uri, mimeType } : undefined)}
      renderEmptyPhoto={addPhotoIcon}
    />
  );
}
