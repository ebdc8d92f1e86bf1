import { observer } from 'mobx-react-lite';
import { Checkbox } from '@/Components/inputs/Checkbox';
import { FromItem } from '@/Components/inputs/FromItem';
import { SingleDropDown } from '@/Components/inputs/SingleDropDown';
import { Description } from '@/Components/text/Description';
import { getRequiredError } from '@/helpers/validation';
import { asksIdentificationNumberWithPassport, Citizenship, DocumentType, genderOptions } from '../../stores/company/citizenship';
import { DEPARTMENT_CODE_LENGTH, PASSPORT_LENGTH } from '../../stores/company/companyRules';
import { NumberRow } from '../NumberRow';
import { TextRow } from '../TextRow';
import {
  DateOfBirthRow,
  DateOfIssueRow,
  type DocumentProps,
  FOREIGN_NUMBER_MAX_LENGTH,
  IdentificationNumberRow,
  mandatory,
} from './documentRows';
import { PassportPhoto } from './PassportPhoto';

const ADDRESS = { placeholder: 'г. Москва, ул. Ленина, д. 5 кв. 10', hints: getRequiredError };

export const PassportForm = observer(function PassportForm({ uiStore }: DocumentProps) {
  const citizenship = uiStore.selectedCitizenship.value;
  const isRussian = citizenship === Citizenship.ru;

  return (
    <>
      <Description level="first">
        Для подтверждения вашей личности нам потребуются некоторые данные вашего паспорта и ваша фотография с паспортом в руках.
      </Description>
      {isRussian ? (
        <NumberRow
          label="Серия и номер"
          placeholder="1234 567890"
          length={PASSPORT_LENGTH}
          read={() => uiStore.passport}
          onChangeText={uiStore.setPassport}
        />
      ) : (
        <TextRow
          label="Номер паспорта"
          placeholder="Паспорт №"
          maxLength={FOREIGN_NUMBER_MAX_LENGTH}
          read={() => uiStore.passport}
          onChangeText={uiStore.setPassport}
          hints={mandatory}
        />
      )}
      {asksIdentificationNumberWithPassport(citizenship) && <IdentificationNumberRow uiStore={uiStore} />}
      <DateOfIssueRow uiStore={uiStore} />
      {isRussian && (
        <>
          <NumberRow
            label="Код подразделения"
            placeholder="123-456"
            length={DEPARTMENT_CODE_LENGTH}
            read={() => uiStore.departmentCode}
            onChangeText={uiStore.setDepartmentCode}
          />
          <FromItem label="Пол">
            <SingleDropDown
              items={genderOptions}
              placeholder="Выберите пол из выпадающего списка"
              value={uiStore.gender || null}
              onSelectItem={({ value }) => uiStore.setGender(value)}
            />
          </FromItem>
        </>
      )}
      <DateOfBirthRow uiStore={uiStore} />
      <TextRow
        label="Место рождения"
        placeholder="гор. Москва"
        read={() => uiStore.placeOfBirth}
        onChangeText={uiStore.setPlaceOfBirth}
        hints={getRequiredError}
      />
      {citizenship !== Citizenship.am && (
        <TextRow
          label="Кем выдан"
          placeholder="отделом внутренних дел 'Гольяново' города Москвы"
          read={() => uiStore.passportIssued}
          onChangeText={uiStore.setPassportIssued}
          hints={getRequiredError}
        />
      )}
      {isRussian && (
        <>
          <TextRow
            {...ADDRESS}
            label="Адрес регистрации (постоянный)"
            read={() => uiStore.registrationAddress}
            onChangeText={uiStore.setRegistrationAddress}
          />
          <TextRow
            {...ADDRESS}
            label="Адрес регистрации (временный)"
            readonly={uiStore.isCheckedPermanentResidenceAddress}
            read={() => uiStore.permanentResidenceAddress}
            onChangeText={uiStore.setPermanentResidenceAddress}
          />
          <Checkbox checked={uiStore.isCheckedPermanentResidenceAddress} onChange={uiStore.setIsCheckedPermanentResidenceAddress}>
            Временный адрес регистрации совпадает с постоянным
          </Checkbox>
        </>
      )}
      <PassportPhoto uiStore={uiStore} documentType={DocumentType.passport} />
    </>
  );
});
