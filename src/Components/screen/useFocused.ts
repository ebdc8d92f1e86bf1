import { useState } from 'react';

type Handler<E> = (event: E) => void;

export function useFocused<F, B>(onFocus?: Handler<F>, onBlur?: Handler<B>, autoFocus = false): [boolean, Handler<F>, Handler<B>] {
  const [focused, setFocused] = useState(autoFocus);
  return [
    focused,
    (event) => {
      setFocused(true);
      onFocus?.(event);
    },
    (event) => {
      setFocused(false);
      onBlur?.(event);
    },
  ];
}
