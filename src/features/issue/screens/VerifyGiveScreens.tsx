import { observer } from 'mobx-react-lite';
import { AppButton } from '@/Components/buttons/AppButton';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { PickPointRingModal } from '@/features/acceptance/shared/PickPointRingModal';
import { useStore } from '@/stores/context';
import { BuyerCodeForm } from '../components/BuyerCodeForm';
import { IssueGoodsList } from '../components/IssueGoodsList';
import { useBuyerGroup } from '../components/useBuyerGroup';
import { startIssueByTypedCode } from '../stores/startIssue';

const PAY_FIRST =
  'В заказе есть товары, которые должны быть оплачены перед выдачей на примерку. Введите код клиента чтобы продолжить выдачу. Если у клиента есть отмененные товары, вы их можете увидеть во вкладке «Вернуть».';

export const VerifyGiveScreens = observer(function VerifyGiveScreens() {
  const { giveGoodsUiStore: store, goodsScreenUiStore } = useStore();
  const group = useBuyerGroup();

  const actions = store.goods.length > 0 && (
    <>
      <BuyerCodeForm onCheck={() => startIssueByTypedCode(store, group)} />
      <AppButton
        type="secondary"
        size="full"
        title="Изменить ячейку"
        onPress={() => goodsScreenUiStore.setSelectedBayerId(store.selectedUserId)}
      />
    </>
  );

  return (
    <BaseScreen showKeyboardAvoiding hideFreeSpaceHeight actions={actions} showSpinner={store.isBusy}>
      <PickPointRingModal />
      {store.hasGoodsWithReqPaymentInCurrentOrder ? (
        <MsgAlert>{PAY_FIRST}</MsgAlert>
      ) : (
        <IssueGoodsList goods={[...store.goods, ...store.canceled]} />
      )}
    </BaseScreen>
  );
});
