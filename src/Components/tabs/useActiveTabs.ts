import { useCallback, useState } from 'react';

/** The open sections of an accordion. */
export function useActiveTabs<Key = number>(): [open: Key[], toggleTabs: (key: Key) => void] {
  const [open, setOpen] = useState<Key[]>([]);
  const toggleTabs = useCallback(
    (key: Key) => setOpen((keys) => (keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key])),
    [],
  );
  return [open, toggleTabs];
}
