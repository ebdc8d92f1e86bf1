import { observer } from 'mobx-react-lite';
import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { Country } from '@/helpers/countries';
import { masksForFullPhone } from '@/helpers/phones';
import { getSnilsError } from '@/helpers/validation';
import { useStore } from '@/stores/context';
import { SNILS_MASK } from '../../shared/SnilsFormItem';

export const ColleagueDataScreen = observer(function ColleagueDataScreen({ colleagueId }: { colleagueId: number }) {
  const { colleaguesUiStore: store, colleagueEditUiStore, userStore } = useStore();
  const person = store.selectedCollegePersData;
  const country = userStore.getEntity(colleagueId)?.country ?? Country.ru;

  return (
    <BaseScreen noVerticalPadding>
      <FromItem label="Фамилия" disable>
        <AppTextInput value={person?.last_name} />
      </FromItem>
      <FromItem label="Имя" disable>
        <AppTextInput value={person?.first_name} />
      </FromItem>
      <FromItem label="Телефон" disable>
        <AppTextInput mask={masksForFullPhone[country]} value={String(person?.phone ?? '')} />
      </FromItem>
      {country === Country.ru && (
        <FromItem
          label="СНИЛС"
          disable={colleagueEditUiStore.isSnilsReadonly}
          valid={[{ invalid: store.isSnilsInvalid, error: getSnilsError(store.snils) ?? '' }]}
        >
          <AppTextInput keyboardType="numeric" mask={SNILS_MASK} value={store.snils} onChangeText={(text) => store.setSnils(text)} />
        </FromItem>
      )}
    </BaseScreen>
  );
});
