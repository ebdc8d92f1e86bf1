let fields = 0;

export const isScannerTyping = () => fields > 0;

/** Called when a field on top begins to take the codes of a hardware scanner. Returns the function to call when it ends. */
export function noteScannerField() {
  fields++;
  return () => void fields--;
}
