import { getDocumentAsync } from 'expo-document-picker';
import {
  launchImageLibraryAsync,
  requestMediaLibraryPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  VideoExportPreset,
} from 'expo-image-picker';
import type { LibraryKind, PickedFile } from './filePicker.types';

/** Names no MIME type: the library's is that of the original, which an iPhone has converted by now. */
export async function pickFromLibrary(kind: LibraryKind): Promise<PickedFile | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: kind,
    quality: 1,
    // Without these two an iPhone hands over HEIC and ".mov" in place of JPEG and MP4.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    videoExportPreset: VideoExportPreset.HighestQuality,
  });
  const asset = assets?.[0];
  return asset && { uri: asset.uri, name: asset.fileName ?? '' };
}

export async function pickDocument(): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({ type: '*/*', copyToCacheDirectory: true });
  return assets?.[0];
}

export const requestPickerAccess = async (): Promise<boolean> => (await requestMediaLibraryPermissionsAsync()).granted;
