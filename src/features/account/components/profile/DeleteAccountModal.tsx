import { observer } from 'mobx-react-lite';
import { AppButton } from '@/Components/buttons/AppButton';
import { AppModal } from '@/Components/sheets/AppModal';
import { Description } from '@/Components/text/Description';
import { useStore } from '@/stores/context';

export const DeleteAccountModal = observer(function DeleteAccountModal({ handleDelete }: { handleDelete: () => unknown }) {
  const { profileUiStore: store } = useStore();
  const close = () => store.setDeleteModalVisible(false);
  return (
    <AppModal
      isVisible={store.deleteModalVisible}
      onSwipeComplete={close}
      actions={
        <>
          <AppButton type="warn" size="full" title="Да, удалить" onPress={handleDelete} />
          <AppButton type="black" size="full" title="Отмена" onPress={close} />
        </>
      }
    >
      <Description noMargin>Уверены, что хотите удалить аккаунт?</Description>
    </AppModal>
  );
});
