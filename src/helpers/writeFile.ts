import { showAlert } from '@/platform/alert';
import type { AlertButton } from '@/platform/alert.types';
import { saveDocument } from '@/platform/documents';
import { errorText } from './errorText';
import { mimeTypeOf } from './fileKinds';
import { showError } from './messages';

export type WriteFileRequest = {
  fileName: string;
  /** The extension, without the point. */
  format: string;
  base64: string;
  print?: boolean;
  share?: boolean;
  open?: boolean;
  /** The offer was closed without a choice. */
  onDismiss?: () => void;
};

/** The name may come from the server and must not lead out of the folder. */
const safeName = (name: string) => name.replace(/[/\\\p{Cc}]/gu, '_').replace(/^\.+/, (dots) => '_'.repeat(dots.length));

const action = (text: string, failure: string, run: () => Promise<unknown>): AlertButton => ({
  text,
  onPress: () => run().catch((error) => showError(failure, errorText(error))),
});

/** Saves a document and offers what to do with it. A failure to save goes to the caller. */
export async function writeFile({ fileName, format, base64, print, share, open, onDismiss }: WriteFileRequest): Promise<void> {
  const name = safeName(`${fileName}.${format}`);
  const saved = await saveDocument(name, base64, mimeTypeOf(name));
  const openElsewhere = async () => (await saved.share()) || showAlert('Открытие файла недоступно');

  const buttons: AlertButton[] = [];
  if (print) buttons.push(action('Печать', 'Ошибка печати', saved.print));
  if (share) buttons.push(action('Поделиться', 'Ошибка отправки файла', saved.share));
  if (open) buttons.push(action('Открыть', 'Ошибка открытия файла', openElsewhere));
  showAlert('Документ создан', 'Выберите действие с документом', buttons, { cancelable: true, onDismiss });
}
