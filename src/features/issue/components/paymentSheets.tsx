import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AppModal } from '@/Components/sheets/AppModal';
import { AppText } from '@/Components/text/AppText';
import { Description } from '@/Components/text/Description';
import { useStore } from '@/stores/context';
import { issueSummary } from '../stores/issueSummary';
import { IssueGoodsList } from './IssueGoodsList';
import { CounterNote } from './IssueNotice';
import { PackageLines } from './packages/IssuePackages';

export interface PaymentSheetProps {
  isVisible: boolean;
  onSwipeComplete: () => void;
  handleGiveGoodsPressBtn: () => Promise<void>;
}

const PAY_AND_ISSUE = 'Оплатить и выдать';

export const PaymentRequestForm = observer(function PaymentRequestForm({ handleGiveGoodsPressBtn, ...sheet }: PaymentSheetProps) {
  const store = useStore().giveGoodsUiStore;
  return (
    <AppModal
      {...sheet}
      propagateSwipe
      style={styles.column}
      header="В списке на выдачу есть неоплаченные заказы"
      titleBtn={PAY_AND_ISSUE}
      onPressBtn={handleGiveGoodsPressBtn}
      showSpinner={store.loading}
    >
      <CounterNote>
        {'Нажмите кнопку '}
        <AppText success>{`«${PAY_AND_ISSUE}»`}</AppText>
        {' ещё раз.'}
      </CounterNote>
      <Description noMargin>Заказы, ожидающие оплаты:</Description>
      <IssueGoodsList goods={issueSummary(store.goods).unpaid} />
      <PackageLines />
    </AppModal>
  );
});

export const NewServicePayModal = observer(function NewServicePayModal({ handleGiveGoodsPressBtn, ...sheet }: PaymentSheetProps) {
  const { goods } = useStore().giveGoodsUiStore;
  const pay = () => {
    sheet.onSwipeComplete();
    return handleGiveGoodsPressBtn();
  };
  return (
    <AppModal
      {...sheet}
      propagateSwipe
      style={styles.column}
      header="Остались неоплаченные товары"
      titleBtn={PAY_AND_ISSUE}
      onPressBtn={pay}
    >
      <CounterNote>
        Выдача не завершена, остались неоплаченные товары. Попросите клиента оплатить товары или переведите товары в статус отмены. И
        проведите выдачу ещё раз.
      </CounterNote>
      <IssueGoodsList withToggle goods={goods} />
    </AppModal>
  );
});

const styles = StyleSheet.create({ column: { alignItems: 'stretch', paddingHorizontal: 0 } });
