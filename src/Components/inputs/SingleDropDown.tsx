import { useState } from 'react';
import { BaseDropDown, type DropDownProps } from './BaseDropDown';
import { type DropDownValue, entryValue } from './dropDownEntries';

export interface SingleDropDownProps<Item> extends DropDownProps<Item> {
  /** Null means that nothing is selected. Left out, the field shows the user's last pick, or else `defaultValue`. */
  value?: DropDownValue | null;
  defaultValue?: NoInfer<Item> | DropDownValue | null;
  onSelectItem?: (item: Item) => void;
}

export function SingleDropDown<Item extends object>({ value, defaultValue, onSelectItem, ...rest }: SingleDropDownProps<Item>) {
  const [picked, setPicked] = useState<Item>();
  const current = value === undefined ? entryValue(picked ?? defaultValue, rest.schema) : value;
  const selected = rest.items.find((item) => entryValue(item, rest.schema) === current);

  const pick = (item: Item) => {
    setPicked(item);
    onSelectItem?.(item);
  };

  return <BaseDropDown {...rest} selected={selected ? [selected] : []} onPick={pick} />;
}
