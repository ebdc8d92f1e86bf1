import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Checkbox } from '@/Components/inputs/Checkbox';
import { FromItem } from '@/Components/inputs/FromItem';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { LOCATION_LABELS, LOCATIONS_LEVEL, LOCATIONS_LINES } from '@/features/pickpoint-management/shared/vocabulary';
import { useStore } from '@/stores/context';
import type { PickPointLocation } from '@/stores/enums';

export const PickPointLocationStepAdditional = observer(function PickPointLocationStepAdditional() {
  const form = useStore().orderFormUiStore;
  return (
    <>
      <FromItem label="Этаж">
        <OneOf choices={LOCATIONS_LEVEL} value={form.locationsLevel} onChange={form.setLocationsLevel} />
      </FromItem>
      <FromItem label="Расположение входа">
        <MsgAlert type="blue" highlight>
          Первая линия - это только прямой выход из пункта на улицу или трассу, состоящую из двух и более полос, во всех остальных случаях
          выбираете «Во дворах»
        </MsgAlert>
        <OneOf choices={LOCATIONS_LINES} value={form.locationsLine} onChange={form.setLocationsLine} />
      </FromItem>
    </>
  );
});

type OneOfProps = { choices: readonly PickPointLocation[]; value: PickPointLocation; onChange: (choice: PickPointLocation) => void };

function OneOf({ choices, value, onChange }: OneOfProps) {
  return (
    <View>
      {choices.map((choice) => (
        <Checkbox key={choice} checked={choice === value} onChange={() => onChange(choice)}>
          {LOCATION_LABELS[choice]}
        </Checkbox>
      ))}
    </View>
  );
}
