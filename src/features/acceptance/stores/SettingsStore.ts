import { track } from '@/stores/track';

export class SettingsStore {
  /** Scanners show their form for a hardware scanner in place of the camera. */
  isPhysicalScanner = false;

  constructor() {
    track(this, SettingsStore);
  }

  setIsPhysicalScanner(value?: boolean | null) {
    this.isPhysicalScanner = value ?? false;
  }
}
