const DIGIT_PLACE = '9';
const ANY_PLACE = '*';

/**
 * Formats `text`, bare or formatted already, by a mask: "9" is the place of a digit, "*" of any character, the rest is fixed.
 * Fixed characters appear only together with what follows them, or the user could never delete past one.
 */
export function applyMask(mask: string, text: string): string {
  const typed = [...text];
  let next = 0;
  let result = '';
  let fixed = '';
  for (const place of mask) {
    if (place === DIGIT_PLACE || place === ANY_PLACE) {
      while (place === DIGIT_PLACE && /\D/.test(typed[next] ?? '')) next++;
    } else if (typed[next] !== place) {
      fixed += place;
      continue;
    }
    const character = typed[next++];
    if (character === undefined) break;
    result += fixed + character;
    fixed = '';
  }
  return result;
}
