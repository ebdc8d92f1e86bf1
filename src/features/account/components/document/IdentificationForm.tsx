import { observer } from 'mobx-react-lite';
import { asksIssueDateOfIdentification, Citizenship, DocumentType } from '../../stores/company/citizenship';
import { TextRow } from '../TextRow';
import { DateOfBirthRow, DateOfIssueRow, type DocumentProps, IdentificationNumberRow, mandatory } from './documentRows';
import { PassportPhoto } from './PassportPhoto';

export const IdentificationForm = observer(function IdentificationForm({ uiStore }: DocumentProps) {
  const citizenship = uiStore.selectedCitizenship.value;
  return (
    <>
      {citizenship === Citizenship.other && (
        <TextRow
          label="Гражданство"
          placeholder="Ваше гражданство"
          maxLength={30}
          read={() => uiStore.anotherCitizenship}
          onChangeText={uiStore.setAnotherCitizenship}
          hints={mandatory}
        />
      )}
      <IdentificationNumberRow uiStore={uiStore} />
      {asksIssueDateOfIdentification(citizenship) && <DateOfIssueRow uiStore={uiStore} />}
      <DateOfBirthRow uiStore={uiStore} />
      <PassportPhoto uiStore={uiStore} documentType={DocumentType.identification} />
    </>
  );
});
