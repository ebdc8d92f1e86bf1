import { observer } from 'mobx-react-lite';
import { AppButton } from '@/Components/buttons/AppButton';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { GoodsCard } from '@/features/goods/shared/GoodsCard';
import { showAlert } from '@/platform/alert';
import { useStore } from '@/stores/context';

const confirm = (question: string, refusal: string, onPress: () => unknown) =>
  showAlert(
    question,
    undefined,
    [
      { text: refusal, style: 'cancel' },
      { text: 'Да, уверен', onPress },
    ],
    { cancelable: false },
  );

export const ActGoodsScreen = observer(function ActGoodsScreen() {
  const store = useStore().actsDiscrepancyUiStore;
  const goods = store.selectedGoods;
  if (!goods) return null;

  const markDefect = () => confirm('Вы уверены, что товар бракованный?', 'Нет, все хорошо', () => store.postGoodsDefect());
  const markLost = () => confirm('Вы уверены, что товара нет в коробке?', 'Нет, сейчас приму', () => store.postGoodsLost());

  return (
    <BaseScreen showSpinner={store.loading}>
      <GoodsCard {...goods} {...goods.info} scannedCode={store.selectedGoodsScannedCode}>
        {!goods.defect && <AppButton type="danger" size="full" title="БРАК" onPress={markDefect} />}
        {!goods.lost && <AppButton type="danger" size="full" title="ТОВАР ОТСУТСТВУЕТ" onPress={markLost} />}
      </GoodsCard>
    </BaseScreen>
  );
});
