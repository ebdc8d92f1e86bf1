import { useState } from 'react';
import { BaseDropDown, type DropDownProps } from './BaseDropDown';
import { type DropDownValue, entryValue } from './dropDownEntries';

export interface MultipleDropDownProps<Item> extends DropDownProps<Item> {
  /** Left out, the field shows the user's picks, or else `defaultValue`. */
  value?: readonly DropDownValue[];
  defaultValue?: readonly (NoInfer<Item> | DropDownValue)[];
  multipleText?: string;
  onSelectItem?: (items: Item[]) => void;
}

export function MultipleDropDown<Item extends object>({
  value,
  defaultValue,
  multipleText,
  onSelectItem,
  ...rest
}: MultipleDropDownProps<Item>) {
  const [picked, setPicked] = useState<Item[]>();
  const byValue = new Map(rest.items.map((item) => [entryValue(item, rest.schema), item]));
  const current: readonly (Item | DropDownValue)[] = value ?? picked ?? defaultValue ?? [];
  const selected = current.map((entry) => byValue.get(entryValue(entry, rest.schema))).filter((item) => item !== undefined);

  const toggle = (item: Item) => {
    const next = selected.includes(item) ? selected.filter((other) => other !== item) : [...selected, item];
    setPicked(next);
    onSelectItem?.(next);
  };

  return <BaseDropDown {...rest} selected={selected} text={multipleText} onPick={toggle} />;
}
