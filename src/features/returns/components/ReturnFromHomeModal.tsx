import { AppButton2 } from '@/Components/buttons/AppButton2';
import { useStore } from '@/stores/context';
import { ReturnGoodsProcessType } from '../stores/enums';
import { startReturnFromHome } from '../stores/returnFlow';
import { ChoiceSheet } from './ChoiceSheet';

export function ReturnFromHomeModal() {
  const root = useStore();
  return (
    <ChoiceSheet title="Возврат из дома" text="Для возврата товара из дома необходимо отсканировать стикер товара или QR-код клиента">
      <AppButton2 type="stroked" onPress={() => startReturnFromHome(root, ReturnGoodsProcessType.RETURN_FROM_HOME_BY_SHK)}>
        Сканировать товар
      </AppButton2>
      <AppButton2 onPress={() => startReturnFromHome(root, ReturnGoodsProcessType.RETURN_FROM_HOME_BY_CLIENT_QR)}>
        Сканировать QR-код клиента
      </AppButton2>
    </ChoiceSheet>
  );
}
