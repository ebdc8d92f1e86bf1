import { BOX_PREFIX } from './codeRules';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const LONGEST_STICKER = 11;
const BEGINS_WITH_NUMBER = /^\s*[+-]?\d/;

/** A compact sticker: a character for the version, then a number in base 64. Ten digits make 60 bits, too many for a `number`. */
function decodeShk(sticker: string) {
  const digits = [...sticker.slice(1)].map((character) => ALPHABET.indexOf(character)).filter((digit) => digit >= 0);
  return { version: sticker.startsWith('!') ? 1 : 2, value: digits.reduce((value, digit) => value * 64n + BigInt(digit), 0n) };
}

/** Below the package number lie three (version 1) or two 4-bit fields that say nothing about the goods. */
const decodePackage = ({ version, value }: ReturnType<typeof decodeShk>) => (version === 1 ? BigInt.asIntN(32, value >> 12n) : value >> 8n);

/** The text by which goods are searched; nothing for a sticker that holds no number. */
export function fullDecodeBarcode(code: string): string | undefined {
  if (code.length > LONGEST_STICKER) return code.replace(code.includes('SAFP') ? 'SAFP' : BOX_PREFIX, '');
  if (BEGINS_WITH_NUMBER.test(code)) return code;
  const packageNumber = decodePackage(decodeShk(code));
  return packageNumber === 0n ? undefined : packageNumber.toString();
}

export const parseGoodsSearchCode = fullDecodeBarcode;

function boxNumberText(code: string) {
  if (code.startsWith(BOX_PREFIX)) return code.slice(BOX_PREFIX.length);
  const separator = [':', ';'].find((one) => code.includes(one));
  return separator ? (code.split(separator).slice(1, -1).pop() ?? '') : code;
}

export const parseTransportBoxID = (code: string): number | null => Number.parseInt(boxNumberText(code), 10) || null;
