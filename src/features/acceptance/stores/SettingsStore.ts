import { later } from '@/helpers/later';
export class SettingsStore {
  setIsPhysicalScanner(_value: boolean) {
    return later('settingsStore.setIsPhysicalScanner');
  }
}
