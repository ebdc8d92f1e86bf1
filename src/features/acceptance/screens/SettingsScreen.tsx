import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { STORAGE_KEY, storeData } from '@/storage/keyValue';
import { useStore } from '@/stores/context';
import { ScannerSwitcher } from '../components/ScannerSwitcher';

export const SettingsScreen = observer(function SettingsScreen() {
  const { isPhysicalScanner } = useStore().settingsStore;

  useEffect(() => {
    void storeData(STORAGE_KEY.IS_PHYSICAL_SCANNER, isPhysicalScanner);
  }, [isPhysicalScanner]);

  return (
    <BaseScreen>
      <ScannerSwitcher />
    </BaseScreen>
  );
});
