import { observer } from 'mobx-react-lite';
import { useDeferredValue } from 'react';
import { AppButton } from '@/Components/buttons/AppButton';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';
import { AcceptedGoods } from '../components/AcceptedGoods';
import { CellVoice } from '../components/CellVoice';
import { VoiceMenuModal } from '../shared/VoiceMenuModal';

/** With `hideActions` it stands inside the scanner's screen, which has the voice and its menu already. */
export const AcceptFinishedScreen = observer(function AcceptFinishedScreen({ hideActions = false }: { hideActions?: boolean }) {
  const store = useStore().acceptScreenUiStore;
  // The cell is drawn first; the buttons and the menu follow with the photo.
  const isCellShown = useDeferredValue(true, false);
  if (!store.scannedGood) return null;
  if (hideActions) return <AcceptedGoods />;

  const scanNext = () => {
    navigate(Screens.accept);
    store.clearScannedGood();
    store.setBarcode('');
  };

  return (
    <BaseScreen
      disableScroll
      noVerticalPadding
      hideFreeSpaceHeight
      actions={
        isCellShown && (
          <>
            <AppButton type="primary" size="full" title="Новый товар" onPress={scanNext} />
            <AppButton type="secondary" size="full" title="Завершить приемку" onPress={() => navigate(Screens.goods)} />
          </>
        )
      }
    >
      <AcceptedGoods />
      <CellVoice />
      {isCellShown && <VoiceMenuModal uiStore={store} />}
    </BaseScreen>
  );
});
