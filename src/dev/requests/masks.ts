import { hideApiKey } from '@/platform/hideApiKey';

const HIDDEN = '***';
const SECRET_HEADER = /^(x-token|x-elock-token|authorization)$/i;

const secretKeys = (names: string) => ({
  key: new RegExp(`^(${names})$`, 'i'),
  /** Also finds the key inside a text that holds JSON, where its quotes are escaped. */
  inText: new RegExp(String.raw`"(${names})\\*"\s*:`, 'i'),
});
type SecretKeys = ReturnType<typeof secretKeys>;

/** `psk` is the password of a lock's Wi-Fi network. A buyer's code is short enough to be found from its hash. */
const NAMES = 'token|code|password|psk|buyer_code|code_?hash';
const SECRETS = secretKeys(NAMES);
/** A login is answered with its one-time token under `data`. */
const LOGIN_SECRETS = secretKeys(`${NAMES}|data`);
const LOGIN_ADDRESS = /\/api\/v\d+\/login(\?|$)/;

export const KEPT_LENGTH = 20_000;

export const maskHeaders = (headers: object) =>
  Object.entries(headers).map(([name, value]) => `${name}: ${SECRET_HEADER.test(name) ? HIDDEN : value}`);

export const maskAddress = (url: string) => hideApiKey(url).replace(/([?&]buyer_code=)[^&#\s]+/g, `$1${HIDDEN}`);

function maskJson(text: string, secrets: SecretKeys): string {
  // Parsing megabytes of goods a second time would only be waste: what is not kept needs no mask.
  const firstSecret = text.slice(0, KEPT_LENGTH).search(secrets.inText);
  if (firstSecret < 0) return text.slice(0, KEPT_LENGTH + 1);
  try {
    return JSON.stringify(JSON.parse(text), (key, value) => {
      if (secrets.key.test(key)) return HIDDEN;
      return typeof value === 'string' ? maskJson(value, secrets) : value;
    });
  } catch {
    return text.slice(0, firstSecret) + HIDDEN;
  }
}

/** The beginning of a body, without its secrets. */
export function maskBody(body: unknown, url: string) {
  if (body === undefined || body === null) return '';
  if (typeof body !== 'string') return '[не текст]';
  const masked = maskJson(body, LOGIN_ADDRESS.test(url) ? LOGIN_SECRETS : SECRETS);
  // Joined anew, since a slice would keep the whole body in memory.
  return masked.length > KEPT_LENGTH ? [...masked.slice(0, KEPT_LENGTH), '…'].join('') : masked;
}
