const HIDDEN = '***';
const SECRET_HEADER = /^(x-token|x-elock-token|authorization)$/i;
const SECRET_KEY = /^(token|code|password)$/i;
/** Also finds the key inside a text that holds JSON, where its quotes are escaped. */
const SECRET_KEY_IN_TEXT = /"(token|code|password)\\*"\s*:/i;

export const KEPT_LENGTH = 20_000;

export const maskHeaders = (headers: object) =>
  Object.entries(headers).map(([name, value]) => `${name}: ${SECRET_HEADER.test(name) ? HIDDEN : value}`);

function maskJson(text: string): string {
  // Parsing megabytes of goods a second time would only be waste: what is not kept needs no mask.
  const firstSecret = text.slice(0, KEPT_LENGTH).search(SECRET_KEY_IN_TEXT);
  if (firstSecret < 0) return text.slice(0, KEPT_LENGTH + 1);
  try {
    return JSON.stringify(JSON.parse(text), (key, value) => {
      if (SECRET_KEY.test(key)) return HIDDEN;
      return typeof value === 'string' ? maskJson(value) : value;
    });
  } catch {
    return text.slice(0, firstSecret) + HIDDEN;
  }
}

/** The beginning of a body, without its secrets. */
export function maskBody(body: unknown) {
  if (body === undefined || body === null) return '';
  if (typeof body !== 'string') return '[не текст]';
  const masked = maskJson(body);
  // Joined anew, since a slice would keep the whole body in memory.
  return masked.length > KEPT_LENGTH ? [...masked.slice(0, KEPT_LENGTH), '…'].join('') : masked;
}
