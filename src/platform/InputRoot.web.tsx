import { type ReactNode, useEffect } from 'react';

const PRESSABLE = 'button, a, input[type=checkbox], [tabindex="0"]:not(input, textarea, select)';

/** A button that kept the focus after a click would be pressed again by the Enter that ends a scan. */
function releaseButton() {
  const focused = document.activeElement;
  if (focused instanceof HTMLElement && focused.matches(PRESSABLE)) focused.blur();
}

let lastPressed: Element | null = null;
const nameOf = (element: Element | null) => element?.ariaLabel ?? element?.textContent;

/** A press may change the screen at once. The second click of a double click must not press what has come under the pointer. */
function dropStraySecondClick(event: MouseEvent) {
  const pressed = event.target instanceof Element ? event.target.closest(PRESSABLE) : null;
  const isStray = event.detail > 1 && lastPressed && pressed !== lastPressed && nameOf(pressed) !== nameOf(lastPressed);
  if (!isStray) lastPressed = pressed;
  else {
    event.preventDefault();
    event.stopPropagation();
  }
}

/** A browser needs neither of the phone's roots, and both libraries would load Reanimated before the first screen. */
export function InputRoot({ children }: { children: ReactNode }) {
  useEffect(() => {
    // A tap moves the focus only after its `pointerup`, and ends with a `mouseup` too.
    document.addEventListener('mouseup', releaseButton, true);
    document.addEventListener('click', dropStraySecondClick, true);
    return () => {
      document.removeEventListener('mouseup', releaseButton, true);
      document.removeEventListener('click', dropStraySecondClick, true);
    };
  }, []);
  return children;
}
