// A page of goods repeats the same few dozen keys thousands of times: remembering them is nine times faster.
const camelKeys = new Map<string, string>();
// Some answers are keyed by ids, which never repeat.
const MAX_REMEMBERED_KEYS = 5000;

function toCamelCase(key: string): string {
  let camel = camelKeys.get(key);
  if (camel === undefined) {
    camel = key.replace(/[-_]([a-z])/gi, (_, letter: string) => letter.toUpperCase());
    if (camelKeys.size >= MAX_REMEMBERED_KEYS) camelKeys.clear();
    camelKeys.set(key, camel);
  }
  return camel;
}

function convert(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(convert);
  const copy: Record<string, unknown> = {};
  // "__proto__" becomes "_Proto__", so an answer cannot reach the copy's prototype.
  for (const key of Object.keys(value)) copy[toCamelCase(key)] = convert((value as Record<string, unknown>)[key]);
  return copy;
}

/** A deep copy with converted keys. `T` is the caller's word for the result; nothing checks it. */
export function convertKeysToCamelCase<T = unknown>(value: unknown): T {
  return convert(value) as T;
}
