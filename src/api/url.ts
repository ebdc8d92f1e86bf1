type QueryValue = string | number | boolean | null;

export type Query = Record<string, QueryValue | readonly QueryValue[] | undefined>;

const pair = (key: string, value: QueryValue) => `${key}=${encodeURIComponent(String(value))}`;

export const getArrayQueryParam = (key: string, values: readonly QueryValue[]) => values.map((value) => pair(key, value)).join('&');

/** Query text without the "?". Absent values are left out, null is written out, a list repeats its key. */
export function getQueryUrl(query: Query) {
  return Object.entries(query)
    .flatMap(([key, value]) => (value === undefined ? [] : getArrayQueryParam(key, [value].flat())))
    .join('&')
    .replace(/^&+/, '');
}

/** A path with parameters, none of which can lead the request elsewhere: path`/api/v2/cameras/${id}`. */
export function path(texts: TemplateStringsArray, ...values: (string | number | boolean)[]) {
  const result = String.raw({ raw: texts }, ...values.map(encodeURIComponent));
  // Encoding does not help here: "%2E%2E" is resolved just like "..".
  if (/^([^?]*\/)?\.\.?([/?]|$)/.test(result)) throw new Error('Недопустимое значение в адресе запроса');
  return result;
}
