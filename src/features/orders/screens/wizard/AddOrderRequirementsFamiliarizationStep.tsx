import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Checkbox } from '@/Components/inputs/Checkbox';
import { showModal } from '@/helpers/messages';
import { tryable } from '@/helpers/tryable';
import { Screens } from '@/navigation/screens';
import { device } from '@/platform/device';
import { requestPickerAccess } from '@/platform/filePicker';
import { requestCameraAccess } from '@/platform/mediaCamera';
import { requestMediaLibraryAccess } from '@/platform/mediaLibrary';
import { useStore } from '@/stores/context';
import { BaseOrderScreen } from '../../components/BaseOrderScreen';
import { openStep } from '../../components/wizard/openStep';
import { Requirements } from '../../components/wizard/Requirements';
import { ErrType } from '../../stores/validateOrder';

/** For the photos of the last step. The wizard goes on whatever the answers are. */
async function askForPermissions() {
  if (!device.isPhysical) return;
  await tryable(requestCameraAccess());
  await requestMediaLibraryAccess();
  if (!(await requestPickerAccess())) showModal('Уведомление', 'Необходим доступ к библиотеке устройства');
}

export const AddOrderRequirementsFamiliarizationStep = observer(function AddOrderRequirementsFamiliarizationStep() {
  const { addOrderUiStore: store, orderFormUiStore: form } = useStore();

  // This step stays in the stack under the later ones, so the form lives as long as it does.
  useEffect(() => store.begin(), [store]);
  useEffect(() => void tryable(askForPermissions()), []);

  return (
    <BaseOrderScreen
      titleBtn="К выбору локации"
      disableBtn={store.isNavigateToSelectLocationButtonDisabled}
      onPressBtn={() => store.validate(ErrType.requirementsFamiliarizationStep) && openStep(Screens.PickPointLocationStep)}
    >
      <Requirements />
      <Checkbox
        checked={form.acceptRequirementsFamiliarization}
        onChange={form.setAcceptRequirementsFamiliarization}
        style={styles.consent}
      >
        Я ознакомлен(а) и согласен(на) с требованиями к ПВЗ и со всеми представленными выше документами.
      </Checkbox>
    </BaseOrderScreen>
  );
});

const styles = StyleSheet.create({ consent: { marginTop: 16 } });
