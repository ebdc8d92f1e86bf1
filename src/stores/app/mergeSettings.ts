type Members = Record<string, unknown>;

/** Through these names a downloaded file could change every object of the application. */
const FORBIDDEN = new Set(['__proto__', 'constructor', 'prototype']);

const hasMembers = (value: unknown): value is Members => typeof value === 'object' && value !== null;

/** Merges member by member, lists by position. What the source leaves out or gives no value stays as it is. */
export function mergeSettings(target: object, source: object) {
  const fields = target as Members;
  for (const [key, value] of Object.entries(source)) {
    if (value === null || value === undefined || FORBIDDEN.has(key)) continue;
    if (!hasMembers(value)) {
      fields[key] = value;
      continue;
    }
    if (!hasMembers(fields[key])) fields[key] = Array.isArray(value) ? [] : {};
    mergeSettings(fields[key] as Members, value);
  }
}
