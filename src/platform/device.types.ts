export interface Device {
  /** False on an emulator, where nobody may be there to answer the system's questions. */
  isPhysical: boolean;
  /** The name that its owner gave it. */
  name: string | null;
  brand: string | null;
  osVersion: string | null;
  isTablet: boolean;
  /** The system's identifier of this installation; null anywhere but on Android. */
  androidId(): string | null;
}
