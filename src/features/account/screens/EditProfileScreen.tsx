import { observer } from 'mobx-react-lite';
import { useTryable } from '@/Components/buttons/useTryable';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { useStore } from '@/stores/context';
import { ProfileForm } from '../components/profile/ProfileForm';

export const EditProfileScreen = observer(function EditProfileScreen() {
  const { profileUiStore: store } = useStore();
  const update = useTryable(async () => (await store.tryUpdate()) === true);

  return (
    <BaseScreen header="Пользователь" showSpinner={store.loading} titleBtn="Обновить" onPressBtn={update}>
      <ProfileForm uiStore={store.profile} showSnils={store.asksSnils} showAdditional={store.isOwner} />
    </BaseScreen>
  );
});
