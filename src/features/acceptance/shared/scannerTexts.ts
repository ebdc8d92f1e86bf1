export const DEFAULT_BARCODE_TEXT_INFO = 'Сканируйте код';
export const DEFAULT_BARCODE_TEXT_ERROR = 'Этот код не поддерживается';
