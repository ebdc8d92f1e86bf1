import type { GoodsRecord } from '../state';

const DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

/** The goods number behind a code: a short sticker is a number in base 64 whose lowest bits are not part of it. */
export function goodsNumber(code: string) {
  if (code.length > 11) return code.replace('SAFP', '');
  if (/^\d/.test(code)) return code;
  const value = [...code.slice(1)].reduce((sum, sign) => (DIGITS.includes(sign) ? sum * 64n + BigInt(DIGITS.indexOf(sign)) : sum), 0n);
  return String(code.startsWith('!') ? BigInt.asIntN(32, value >> 12n) : value >> 8n);
}

/** What is printed on an item: `*isA` for the number 555. */
export function stickerOf({ scanned_code }: GoodsRecord) {
  if (!/^[1-9]\d{0,14}$/.test(scanned_code)) return scanned_code;
  let digits = '';
  for (let value = BigInt(scanned_code) << 8n; value > 0n; value /= 64n) digits = DIGITS.charAt(Number(value % 64n)) + digits;
  return `*${digits}`;
}
