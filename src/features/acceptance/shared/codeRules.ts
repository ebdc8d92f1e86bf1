import { BOX_PREFIX, ZL_ITEM_PREFIX } from '@/stores/enums';

export { BOX_PREFIX, ZL_ITEM_PREFIX };
export const SF_ITEM_PREFIX = '$Sf';
export const VALID_BARCODE_REGEXP = /^(!|\*|SAFP).+/;

// The last branch is ten letters "d". With `\d` every ten-digit goods code would go to box acceptance.
const TRANSFER_BOX = /^TRBX|:.*:.*:|;.*;.*;.|d{10}/;
const LONG_CODE = /^.*\d{16}./;
const LONG_CODE_LENGTH = 100;

export type BarcodeRule = (code?: string) => boolean;

export const SafePackageV4 = {
  /**
   * The operator publishes no format and its server has the last word, so only what cannot be a printed code is refused:
   * the prefix must be followed by four or more visible ASCII characters and nothing else.
   */
  validate: (code: string) => /^\$Sf[!-~]{4,}$/.test(code),
};

export function isTransferBoxBarcode(code?: string | null): boolean {
  return !!code && TRANSFER_BOX.test(code) && !code.startsWith(ZL_ITEM_PREFIX) && !code.startsWith(SF_ITEM_PREFIX);
}

/** Digits alone are no valid code. */
export function isValidBarcode(code?: string | null): boolean {
  if (!code) return false;
  return (
    VALID_BARCODE_REGEXP.test(code) ||
    isTransferBoxBarcode(code) ||
    code.startsWith(ZL_ITEM_PREFIX) ||
    (code.startsWith(SF_ITEM_PREFIX) && SafePackageV4.validate(code)) ||
    (LONG_CODE.test(code) && code.trim().length > LONG_CODE_LENGTH)
  );
}
