import { type ReactNode, useEffect } from 'react';

const PRESSABLE = 'button, a, input[type=checkbox], [tabindex="0"]:not(input, textarea, select)';

/** A button that kept the focus after a click would be pressed again by the Enter that ends a scan. */
function releaseButton() {
  const focused = document.activeElement;
  if (focused instanceof HTMLElement && focused.matches(PRESSABLE)) focused.blur();
}

/** A browser needs neither of the phone's roots, and both libraries would load Reanimated before the first screen. */
export function InputRoot({ children }: { children: ReactNode }) {
  useEffect(() => {
    // A tap moves the focus only after its `pointerup`, and ends with a `mouseup` too.
    document.addEventListener('mouseup', releaseButton, true);
    return () => document.removeEventListener('mouseup', releaseButton, true);
  }, []);
  return children;
}
