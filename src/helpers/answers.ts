/**
 * The rows of an answer. An empty list may come as null, while an answer without any list is a failure.
 * A null row is left out, or it would take all others away.
 */
export function listOf<Row>(list: readonly Row[] | null | undefined): NonNullable<Row>[] {
  if (list === null) return [];
  if (!Array.isArray(list)) throw new Error('В ответе сервера нет списка');
  return list.filter((row) => row !== null);
}

/** A list that the server sends as JSON text. One that cannot be read counts as none, or it would take away all records that came with its own. */
export function jsonList<Item>(text: string | null | undefined): NonNullable<Item>[] {
  try {
    return listOf<Item>(JSON.parse(text ?? ''));
  } catch {
    return [];
  }
}
