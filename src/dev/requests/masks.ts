const HIDDEN = '***';
const SECRET_HEADER = /^(x-token|x-elock-token|authorization)$/i;

/** Finds a key with its quotes. Inside a JSON text that is itself a value in JSON, these are escaped. */
const keysOf = (names: string[]) => new RegExp(String.raw`(\\*")(?:${names.join('|')})\1\s*:\s*`, 'gi');

const NAMES = [
  // `psk` is the password of a lock's Wi-Fi network. A buyer's code is short enough to be found from its hash.
  ...['token', 'device_token', 'code', 'password', 'psk', 'buyer_code', 'code_?hash'],
  // The key of a new point.
  'hash',
  ...[String.raw`\w*phone`, String.raw`\w*phone_number`, 'mobile', 'last_phone_digits'],
  ...[String.raw`passport\w*`, 'department_code', 'identification_number', 'snils', String.raw`\w*account`],
  // Uploaded and downloaded pictures.
  ...['chunk', 'file'],
];
const SECRETS = keysOf(NAMES);
/** A login is answered with its one-time token under `data`. */
const LOGIN_SECRETS = keysOf([...NAMES, 'data']);
const LOGIN_ADDRESS = /\/api\/v\d+\/login(\?|$)/;

export const KEPT_LENGTH = 20_000;

export const maskHeaders = (headers: object) =>
  Object.entries(headers).map(([name, value]) => `${name}: ${SECRET_HEADER.test(name) ? HIDDEN : value}`);

/** Where the value that begins at `start` ends: before the comma or bracket that follows it, or with the text. */
function endOfValue(text: string, start: number, quote: string) {
  const marks = /\\*"|[[\]{},]/g;
  marks.lastIndex = start;
  let depth = 0;
  let isQuoted = false;
  for (let found = marks.exec(text); found; found = marks.exec(text)) {
    const [mark] = found;
    // A text that ends in a backslash of its own has two of them before the closing quote.
    if (mark.endsWith('"')) isQuoted = isQuoted !== (mark.length % (2 * quote.length) === quote.length);
    else if (!isQuoted) {
      if (mark === '[' || mark === '{') depth++;
      else if (!depth) return found.index;
      else if (mark !== ',') depth--;
    }
  }
  return text.length;
}

/** Does not parse the text: only the beginning of a long answer is kept, which is no valid JSON. */
function maskJson(text: string, secrets: RegExp) {
  const kept: string[] = [];
  let from = 0;
  secrets.lastIndex = 0;
  for (let key = secrets.exec(text); key; key = secrets.exec(text)) {
    const [found, quote = ''] = key;
    const start = key.index + found.length;
    kept.push(text.slice(from, start), quote, HIDDEN, quote);
    from = endOfValue(text, start, quote);
    secrets.lastIndex = from;
  }
  return [...kept, text.slice(from)].join('');
}

/** The beginning of a body, without its secrets. */
export function maskBody(body: unknown, url: string) {
  if (body === undefined || body === null) return '';
  if (typeof body !== 'string') return '[не текст]';
  // Joined anew, since a slice would keep the whole body in memory.
  const beginning = [...body.slice(0, KEPT_LENGTH)].join('');
  return maskJson(beginning, LOGIN_ADDRESS.test(url) ? LOGIN_SECRETS : SECRETS) + (body.length > KEPT_LENGTH ? '…' : '');
}
