export const BUYER_QR_TEXTS = { textInfo: 'Сканируйте QR-код клиента', textError: 'Этот QR-код не поддерживается' };
