import { observer } from 'mobx-react-lite';
import { AppRadioButton } from '@/Components/inputs/AppRadioButton';
import { FromItem } from '@/Components/inputs/FromItem';
import { SingleDropDown } from '@/Components/inputs/SingleDropDown';
import type { CountryEntry } from '@/helpers/countries';
import type { CompanyDetailsViewModel } from '../../stores/company/CompanyDetailsViewModel';
import { type CitizenshipOption, citizenshipOptions, documentsTypeOptions } from '../../stores/company/citizenship';
import { componyNameWithComponyType } from '../../stores/company/companyRules';

export type ModelProps = { uiStore: CompanyDetailsViewModel };
type Choice<Entry> = { value: string | null; onChoose: (entry: Entry) => void };

export const CHOICE_ADVICE = 'Важно выбрать страну и верную категорию для формы деятельности вашего юридического лица.';
const LIST_HEIGHT = 500;

export function CountryRow({ countries, value, onChoose }: Choice<CountryEntry> & { countries: readonly CountryEntry[] }) {
  return (
    <FromItem label="Страна">
      <SingleDropDown
        items={countries}
        schema={{ label: 'label', value: 'country' }}
        placeholder="Выберите страну"
        dropDownMaxHeight={LIST_HEIGHT}
        value={value}
        onSelectItem={onChoose}
      />
    </FromItem>
  );
}

export function CitizenshipRow({ value, onChoose }: Choice<CitizenshipOption>) {
  return (
    <FromItem label="Гражданство">
      <SingleDropDown
        items={citizenshipOptions}
        placeholder="Выберите гражданство"
        dropDownMaxHeight={LIST_HEIGHT}
        value={value}
        onSelectItem={onChoose}
      />
    </FromItem>
  );
}

/** Only for a citizenship that has a choice. */
export const DocumentTypeRow = observer(function DocumentTypeRow({ uiStore }: ModelProps) {
  if (!uiStore.hasDocumentChoice) return null;
  return (
    <FromItem label="Тип документа">
      <SingleDropDown
        items={documentsTypeOptions}
        placeholder="Выберите тип документа"
        value={uiStore.documentType}
        onSelectItem={({ value }) => uiStore.setDocumentType(value)}
      />
    </FromItem>
  );
});

export const CompanyTypeRow = observer(function CompanyTypeRow({ uiStore }: ModelProps) {
  return (
    <FromItem label="Форма деятельности" horizontal>
      {componyNameWithComponyType(uiStore.country).map(({ label, type }) => (
        <AppRadioButton key={type} label={label} checked={type === uiStore.companyType} onPress={() => uiStore.chooseCompanyType(type)} />
      ))}
    </FromItem>
  );
});
