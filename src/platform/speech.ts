import * as Speech from 'expo-speech';

/** Never fails: a device without a voice stays silent. */
export function speak(text: string): void {
  Speech.speak(text, { language: 'ru' });
}
