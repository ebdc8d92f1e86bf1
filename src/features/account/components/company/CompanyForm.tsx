import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/Components/inputs/Checkbox';
import { AppLink } from '@/Components/text/AppLink';
import { Description } from '@/Components/text/Description';
import { TitleForm } from '@/Components/text/TitleForm';
import { useStore } from '@/stores/context';
import type { CompaniesUiStore } from '../../stores/CompaniesUiStore';
import type { DocumentType } from '../../stores/company/citizenship';
import { DocumentSection } from '../document/DocumentSection';
import { EmailFormItem } from '../EmailFormItem';
import { CompanyDetailsForm } from './CompanyDetailsForm';

interface Props {
  uiStore: CompaniesUiStore;
  /** The document that is asked for. Without one the form shows only the offer. */
  document?: DocumentType;
  /** The offer is yet to be accepted. */
  showOffer?: boolean;
}

export const CompanyForm = observer(function CompanyForm({ uiStore, document, showOffer }: Props) {
  const model = uiStore.companyDetails;
  return (
    <>
      {showOffer ? (
        <OfferConsent uiStore={uiStore} />
      ) : (
        <Description noMargin>{`Дата акцепта оферты: ${uiStore.offerDateText}`}</Description>
      )}
      {document && (
        <>
          <DocumentSection uiStore={model} document={document} />
          <TitleForm>Реквизиты</TitleForm>
          <EmailFormItem uiStore={model} />
          <CompanyDetailsForm uiStore={model} changeCompanyType hideFio />
        </>
      )}
    </>
  );
});

const OfferConsent = observer(function OfferConsent({ uiStore }: Pick<Props, 'uiStore'>) {
  const { offerStore } = useStore();
  useEffect(() => {
    if (!offerStore.userOffer) void offerStore.getOfferVersion();
  }, [offerStore]);

  return (
    <View style={styles.offer}>
      <AppLink url={offerStore.userOffer} style={styles.link}>
        Ознакомиться с офертой
      </AppLink>
      <Checkbox checked={uiStore.acceptOffer} onChange={uiStore.setAcceptOffer}>
        Принять оферту
      </Checkbox>
    </View>
  );
});

const styles = StyleSheet.create({
  offer: { marginTop: 16, gap: 4 },
  link: { alignSelf: 'flex-start', paddingVertical: 8, textDecorationLine: 'underline' },
});
