let fields = 0;

export const isScannerTyping = () => fields > 0;

/** For as long as a field on top takes the codes of a hardware scanner. Gives the function that ends it. */
export function noteScannerField() {
  fields++;
  return () => void fields--;
}
