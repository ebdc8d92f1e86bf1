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

  return {
    async print() {
      if (mimeType !== 'application/pdf')
        throw new Error('Печать этого файла недоступна. Откройте его и напечатайте из другого приложения');
      await printAsync({ uri }).catch((error: { code?: string }) => {
        if (error.code !== PRINT_CANCELLED) throw error;
      });
    },
    async share() {
      if (!(await isAvailableAsync())) return false;
      await shareAsync(uri, { mimeType });
      return true;
    },
  };
};
