import { observer } from 'mobx-react-lite';
import { AppButton } from '@/Components/buttons/AppButton';
import { PhoneModelInput } from '@/Components/inputs/PhoneModelInput';
import { AppModal } from '@/Components/sheets/AppModal';
import { Description } from '@/Components/text/Description';
import { globalsStyles } from '@/Components/theme';
import type { ProfileViewModel } from '../../stores/ProfileViewModel';

type Props = { uiStore: ProfileViewModel; isVisible: boolean; onSwipeComplete: () => void };

export const ProfileEditPhoneModal = observer(function ProfileEditPhoneModal({ uiStore, isVisible, onSwipeComplete }: Props) {
  const model = uiStore.additionalPhoneModel;
  return (
    <AppModal
      isVisible={isVisible}
      onSwipeComplete={onSwipeComplete}
      header="Номер мобильного телефона для связи"
      actions={<AppButton type="primary" size="full" title="Применить" disabled={!model.isValidPhone} onPress={onSwipeComplete} />}
    >
      <Description noMargin style={globalsStyles.fillWidth}>
        Введите Ваш номер мобильного телефона для связи.
      </Description>
      <PhoneModelInput model={model} />
    </AppModal>
  );
});
