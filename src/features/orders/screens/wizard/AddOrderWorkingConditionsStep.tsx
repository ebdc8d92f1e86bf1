import { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';
import { BaseOrderScreen } from '../../components/BaseOrderScreen';
import { PickPointWorkingConditions } from '../../components/form/PickPointWorkingConditions';
import { openStep } from '../../components/wizard/openStep';
import { ErrType } from '../../stores/validateOrder';

export function AddOrderWorkingConditionsStep() {
  const store = useStore().addOrderUiStore;
  return (
    <BaseOrderScreen
      titleBtn="К загрузке файлов"
      onPressBtn={() => store.validate(ErrType.workingConditions) && openStep(Screens.PhotosUploadingStep)}
    >
      <PickPointWorkingConditions first />
    </BaseOrderScreen>
  );
}
