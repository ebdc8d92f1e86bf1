export type DropDownValue = string | number | boolean;

/** The fields of an entry that hold its label and its value; "label" and "value" unless named. */
export interface DropDownSchema<Item> {
  label?: keyof Item & string;
  value?: keyof Item & string;
}

export const labelOf = <Item extends object>(item: Item, schema?: DropDownSchema<Item>): string =>
  String(Reflect.get(item, schema?.label ?? 'label') ?? '');

/** Of a whole entry, or of what is a bare value already. */
export const entryValue = <Item extends object>(entry: Item | DropDownValue | null | undefined, schema?: DropDownSchema<Item>): unknown =>
  entry && typeof entry === 'object' ? Reflect.get(entry, schema?.value ?? 'value') : entry;
