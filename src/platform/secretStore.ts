import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

// The protected storage rejects keys with "@".
const accepted = (key: string) => key.replaceAll('@', '');

/** The device's protected storage for credentials. On a phone its entries can outlive the application. */
export const secretStore = {
  get: (key: string): Promise<string | null> => getItemAsync(accepted(key)),
  set: (key: string, text: string): Promise<void> => setItemAsync(accepted(key), text),
  remove: (key: string): Promise<void> => deleteItemAsync(accepted(key)),
};
