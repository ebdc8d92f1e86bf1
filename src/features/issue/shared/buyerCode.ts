export const MIN_CODE_LENGTH = 3;
export const MAX_CODE_LENGTH = 5;

/** A buyer's QR code: the id and one or two codes, joined by "_". */
export const VALID_REGEXP = /^.+_(?:\d{1,3}|\d{5})$/;

export interface BuyerQr {
  buyerId: string;
  /** For the older check. */
  code1?: string;
  /** For the newer check. */
  code2?: string;
}

export const isBuyerQr = (text?: string | null) => VALID_REGEXP.test(text ?? '');

export const isValidCodeLength = (code: string) => code.length === MIN_CODE_LENGTH || code.length === MAX_CODE_LENGTH;

const zeroFilled = (code?: string) => (code ? code.padStart(MIN_CODE_LENGTH, '0') : undefined);

export function parseBuyerQr(text: string): BuyerQr {
  const [buyerId = '', code1, code2] = text.split('_');
  return { buyerId, code1: zeroFilled(code1), code2: zeroFilled(code2) };
}
