export const GOODS_SCANNER_TEXTS = {
  textInfo: 'Сканируйте ШК или QR-код товара для возврата',
  textError: 'Этот ШК или QR-код не поддерживается',
};
