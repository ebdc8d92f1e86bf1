import { observer } from 'mobx-react-lite';
import { AppButton } from '@/Components/buttons/AppButton';
import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';
import { useStore } from '@/stores/context';
import { updateCodeByTyping } from '../stores/updateCode';

export const BuyerCodeForm = observer(function BuyerCodeForm({ onCheck }: { onCheck: () => Promise<void> }) {
  const store = useStore().giveGoodsUiStore;
  const disabled = store.invalidBuyerCodeLength && store.goods.length > 0;
  return (
    <>
      <FromItem label="Код клиента">
        <AppTextInput
          placeholder="00000"
          keyboardType="phone-pad"
          maxLength={store.maxCodeLength}
          value={store.buyerCode}
          onChangeText={(text) => store.setBuyerCode(text)}
        />
      </FromItem>
      <AppButton type="secondary" size="full" title="Проверить код" disabled={disabled} style={{ marginTop: 12 }} onPress={onCheck} />
    </>
  );
});

export function UpdateBuyerCodeForm() {
  const store = useStore().giveGoodsUiStore;
  return <BuyerCodeForm onCheck={() => updateCodeByTyping(store)} />;
}
