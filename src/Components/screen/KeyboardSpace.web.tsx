/** A browser makes room for its keyboard by itself. */
export const KeyboardSpace = (): null => null;
