import { createContext, useContext, useEffect } from 'react';

/** What a `FromItem` tells the inputs inside it, however deep they are wrapped, and what they report back. */
export interface FormRow {
  label?: string;
  disable?: boolean;
  readonly?: boolean;
  onFocus?: () => void;
  onBlur?: (id: string | undefined) => void;
  onListShown?: (shown: boolean) => void;
}

export const FormRowContext = createContext<FormRow>({});

export const useFormRow = () => useContext(FormRowContext);

/** Every view stacks for itself, so an open list covers the later rows only when its own row rises too. */
export function useRaisedRow(listShown: boolean): void {
  const { onListShown } = useFormRow();
  useEffect(() => {
    if (!listShown) return;
    onListShown?.(true);
    return () => onListShown?.(false);
  }, [listShown, onListShown]);
}
