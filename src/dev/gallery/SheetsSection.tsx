import { useState } from 'react';
import { AppButton } from '@/Components/buttons/AppButton';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { AppModal } from '@/Components/sheets/AppModal';
import { CustomAlert } from '@/Components/sheets/CustomAlert';
import { AppText } from '@/Components/text/AppText';
import { customModalStore, MODALS, MODALS_CONTENT } from '@/helpers/modalQueue';

const FIRST = MODALS.RATE_HELPER_MODAL;
const SECOND = MODALS.TICKET_CREATED_SUCCESS;

function TrialContent({ title }: { title: string }) {
  return <BaseScreen.Header style={{ padding: 32 }}>{title}</BaseScreen.Header>;
}

export function SheetsSection() {
  const [closings, setClosings] = useState(0);
  const [shown, setShown] = useState<'sheet' | 'alert'>();
  const hide = () => setShown(undefined);

  const queueTwo = () => {
    MODALS_CONTENT[FIRST] = MODALS_CONTENT[SECOND] = () => TrialContent;
    const onClose = () => setClosings((count) => count + 1);
    customModalStore.addModalToQueue(FIRST, 'bottomSheet', { title: 'Первая шторка' }, onClose);
    customModalStore.addModalToQueue(SECOND, 'central', { title: 'Вторая шторка' }, onClose);
  };

  return (
    <>
      <AppButton type="secondary" title="Две шторки подряд" onPress={queueTwo} />
      <AppText>{`Закрытий: ${closings}`}</AppText>
      <AppButton type="secondary" title="Шторка экрана" onPress={() => setShown('sheet')} />
      <AppModal
        isVisible={shown === 'sheet'}
        header="Фильтр"
        onSwipeComplete={hide}
        actions={<AppButton type="primary" title="Готово" onPress={hide} />}
      >
        <BaseScreen.Description>Закрывается движением вниз.</BaseScreen.Description>
      </AppModal>
      <AppButton type="secondary" title="Своё окно" onPress={() => setShown('alert')} />
      <CustomAlert visible={shown === 'alert'} onPress={hide} />
    </>
  );
}
