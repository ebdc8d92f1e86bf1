import { DocumentType } from '../../stores/company/citizenship';
import { SectionTitle } from '../SectionTitle';
import type { DocumentProps } from './documentRows';
import { IdentificationForm } from './IdentificationForm';
import { PassportForm } from './PassportForm';

export function DocumentSection({ uiStore, document, first }: DocumentProps & { document?: DocumentType; first?: boolean }) {
  if (!document) return null;
  const isPassport = document === DocumentType.passport;
  return (
    <>
      <SectionTitle first={first} text={isPassport ? 'Паспортные данные' : 'Удостоверение личности'} />
      {isPassport ? <PassportForm uiStore={uiStore} /> : <IdentificationForm uiStore={uiStore} />}
    </>
  );
}
