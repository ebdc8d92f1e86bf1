import { showMsg } from '@/helpers/messages';

export const showScannerError = (message: string) => showMsg({ message, type: 'danger', duration: 3000 });
