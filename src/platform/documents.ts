import { File, Paths } from 'expo-file-system';
import { printAsync } from 'expo-print';
import { isAvailableAsync, shareAsync } from 'expo-sharing';
import type { SaveDocument } from './documents.types';

/** How iOS reports a print dialog that the user has closed. */
const PRINT_CANCELLED = 'ERR_PRINT_INCOMPLETE';

export const saveDocument: SaveDocument = async (name, base64, mimeType) => {
  const file = new File(Paths.document, name);
  file.create({ overwrite: true });
  file.write(base64, { encoding: 'base64' });
  const { uri } = file;

  const share = async () => {
    if (!(await isAvailableAsync())) return false;
    await shareAsync(uri, { mimeType });
    return true;
  };

  return {
    share,
    async print() {
      // The system prints nothing but PDF, and the document may be offered only once: another application must get it now.
      if (mimeType !== 'application/pdf') return void (await share());
      await printAsync({ uri }).catch((error: { code?: string }) => {
        if (error.code !== PRINT_CANCELLED) throw error;
      });
    },
  };
};
