import { observer } from 'mobx-react-lite';
import { Switch } from '@/Components/inputs/Switch';
import { Description } from '@/Components/text/Description';
import { Header } from '@/Components/text/Header';
import { useStore } from '@/stores/context';

export const ScannerSwitcher = observer(function ScannerSwitcher() {
  const { settingsStore } = useStore();
  return (
    <Switch
      accessibilityLabel="Подключенный сканер"
      checked={settingsStore.isPhysicalScanner}
      onValueChange={(value) => settingsStore.setIsPhysicalScanner(value)}
    >
      <Header style={{ marginBottom: 8 }}>{settingsStore.isPhysicalScanner ? 'Сканер' : 'Камера'}</Header>
      <Description noMargin>Для сканирования вы можете использовать камеру устройства или подключенный сканер</Description>
    </Switch>
  );
});
