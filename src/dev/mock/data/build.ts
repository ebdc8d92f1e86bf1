// The data sets import nothing of the application and are given their addresses, so the stand-in operator can use them too.

export const range = (count: number, first = 0) => Array.from({ length: count }, (_, index) => first + index);

/** Writes out a column of values: runs(['a', 2], ['b', 1]) is a, a, b. */
export const runs = <Value>(...pairs: [value: Value, count: number][]) => pairs.flatMap(([value, count]) => range(count).map(() => value));

/** A text of exactly this length. */
export const filler = (text: string, length: number) => ''.padEnd(length, text);

/** Has the form of a signed token and signs nothing. */
export function sampleToken(name: string, length: number) {
  const [head, signature] = ['eyJhbGciOiJub25lIn0', filler('unsigned', 43)];
  return `${head}.${filler(`mock-${name}-`, length - head.length - signature.length - 2)}.${signature}`;
}

export const sampleUuid = (number: number) => `5f0c1a7e-3b2d-4c6f-9a18-${String(number).padStart(12, '0')}`;

/** A user as the lists of a point's staff and of boxes name one. */
export function userRecord(user_id: number, name: string, phone: number, differences: object = {}) {
  const [last_name = '', ...givenNames] = name.trim().split(' ');
  return {
    user_id,
    name,
    first_name: '',
    last_name,
    middle_name: '',
    phone,
    roles: null,
    owner: 'ROLE_NONE',
    country: '',
    last_push_id: 0,
    snils: 0,
    additional_phone: 0,
    additional_phone_country: '',
    telegram_login: '',
    rating: 0,
    is_deleted: false,
    is_auto_deleted: false,
    passport_approve_status: 'PASSPORT_NULL_DATA',
    initial: givenNames.map((given) => `${given[0]}.`).join(''),
    ...differences,
  };
}
