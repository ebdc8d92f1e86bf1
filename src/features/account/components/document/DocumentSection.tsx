import { TitleForm } from '@/Components/text/TitleForm';
import { DocumentType } from '../../stores/company/citizenship';
import type { DocumentProps } from './documentRows';
import { IdentificationForm } from './IdentificationForm';
import { PassportForm } from './PassportForm';

export function DocumentSection({ uiStore, document, first }: DocumentProps & { document?: DocumentType; first?: boolean }) {
  if (!document) return null;
  const isPassport = document === DocumentType.passport;
  return (
    <>
      <TitleForm first={first}>{isPassport ? 'Паспортные данные' : 'Удостоверение личности'}</TitleForm>
      {isPassport ? <PassportForm uiStore={uiStore} /> : <IdentificationForm uiStore={uiStore} />}
    </>
  );
}
