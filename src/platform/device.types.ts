export interface Device {
  /** The name that its owner gave it. */
  name: string | null;
  brand: string | null;
  osVersion: string | null;
  isTablet: boolean;
  /** The system's identifier of this installation; null anywhere but on Android. */
  androidId(): string | null;
}
