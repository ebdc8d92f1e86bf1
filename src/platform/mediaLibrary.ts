import { requestPermissionsAsync } from 'expo-media-library';

/** A refusal changes nothing here: whoever picks a photo asks again. */
export async function requestMediaLibraryAccess(): Promise<void> {
  await requestPermissionsAsync(false, ['photo', 'video']).catch(() => {});
}
