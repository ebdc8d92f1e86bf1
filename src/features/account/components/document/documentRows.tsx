import type { CompanyDetailsViewModel } from '../../stores/company/CompanyDetailsViewModel';
import { checkDateValid } from '../../stores/company/documentDates';
import { TextRow } from '../TextRow';

export type DocumentProps = { uiStore: CompanyDetailsViewModel };

/** Of the numbers of documents that are not Russian. */
export const FOREIGN_NUMBER_MAX_LENGTH = 40;

export const mandatory = (text: string) => [{ invalid: !text.trim(), error: 'Это поле обязательно' }];

export function IdentificationNumberRow({ uiStore }: DocumentProps) {
  return (
    <TextRow
      label="Идентификационный номер"
      placeholder="ID"
      maxLength={FOREIGN_NUMBER_MAX_LENGTH}
      read={() => uiStore.identificationNumber}
      onChangeText={uiStore.setIdentificationNumber}
      hints={mandatory}
    />
  );
}

function DateRow({ label, read, write }: { label: string; read: () => string; write: (text: string) => void }) {
  const change = (text: string) => {
    if (text === read()) return;
    checkDateValid(text, read(), `${label} не может быть позже сегодняшнего дня`);
    write(text);
  };
  return <TextRow label={label} mask="99.99.9999" placeholder="ДД.ММ.ГГГГ" keyboardType="numeric" read={read} onChangeText={change} />;
}

export const DateOfIssueRow = ({ uiStore }: DocumentProps) => (
  <DateRow label="Дата выдачи" read={() => uiStore.dateOfIssue} write={uiStore.setDateOfIssue} />
);

export const DateOfBirthRow = ({ uiStore }: DocumentProps) => (
  <DateRow label="Дата рождения" read={() => uiStore.dateOfBirthday} write={uiStore.setDateOfBirthday} />
);
