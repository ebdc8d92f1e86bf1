/** A list that the server sends as a JSON text. Fails on a text that is not JSON. */
export const jsonList = <Item>(text: string | null | undefined): Item[] => (text?.trim() ? (JSON.parse(text) ?? []) : []);
