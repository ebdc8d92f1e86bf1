import { observer } from 'mobx-react-lite';
import { useTryable } from '@/Components/buttons/useTryable';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { useStore } from '@/stores/context';
import { CompanyForm } from '../components/company/CompanyForm';
import { DocumentType, documentOf } from '../stores/company/citizenship';

export const EditCompanyScreen = observer(function EditCompanyScreen() {
  const { companiesUiStore: store } = useStore();
  const update = useTryable(() => store.updateCompany());

  return (
    <BaseScreen showSpinner={store.isBusy} titleBtn="Обновить" onPressBtn={update}>
      <CompanyForm uiStore={store} document={documentOf(store.companyDetails.selectedCitizenship.value, DocumentType.passport)} />
    </BaseScreen>
  );
});
