import { observer } from 'mobx-react-lite';
import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';
import { BaseScreen, type BaseScreenProps } from '@/Components/screen/BaseScreen';
import { VoiceMenuModal } from '@/features/acceptance/shared/VoiceMenuModal';
import { type KindProps, useStocktaking } from './Stocktaking';

/** Also stands in for a camera that does not work, on a screen that has its own overlay and voice menu. */
export const ManualScanForm = observer(function ManualScanForm({ kind, ...frame }: KindProps & BaseScreenProps) {
  const { store, showResultOf } = useStocktaking(kind);
  return (
    <BaseScreen
      {...frame}
      header="Инвентаризация товара"
      titleBtn="ПРИНЯТЬ"
      disableBtn={!store.barcode.trim()}
      onPressBtn={() => showResultOf(store.scanBarcode(true))}
    >
      <FromItem label="Введите ШК">
        <AppTextInput value={store.barcode} placeholder="1234567890" keyboardType="numeric" onChangeText={store.setBarcode} />
      </FromItem>
    </BaseScreen>
  );
});

export const ManualScanScreen = observer(function ManualScanScreen({ kind }: KindProps) {
  const { store } = useStocktaking(kind);
  return <ManualScanForm kind={kind} showSpinner={store.loading} afterContent={<VoiceMenuModal uiStore={store} />} />;
});
