import { setStringAsync } from 'expo-clipboard';

/** Fails when the text did not reach the clipboard; a browser only answers false then. */
export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('Буфер обмена недоступен');
}
