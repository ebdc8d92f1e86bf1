import { observer } from 'mobx-react-lite';
import { AppButton } from '@/Components/buttons/AppButton';
import { AppModal } from '@/Components/sheets/AppModal';
import { useStore } from '@/stores/context';
import { GradeUserComponent } from './GradeUserComponent';

export const GradeUserModal = observer(function GradeUserModal() {
  const store = useStore().gradeUsersScreenUiStore;
  const close = () => store.setIsModalVisible(false);
  const send = () => {
    void store.tryGradeUser();
    close();
  };

  return (
    <AppModal
      wrapWithTouchableOpacity
      isVisible={store.isModalVisible}
      onSwipeComplete={close}
      actions={<AppButton type="secondary" size="full" title="Оценить клиента" disabled={!store.canGradeClient} onPress={send} />}
    >
      <GradeUserComponent />
    </AppModal>
  );
});
