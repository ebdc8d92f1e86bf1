import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppRadioButton } from '@/Components/inputs/AppRadioButton';
import { FromItem } from '@/Components/inputs/FromItem';
import { AppText } from '@/Components/text/AppText';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { showModal } from '@/helpers/messages';
import { TaxType } from '../../stores/company/companyRules';
import { NumberRow } from '../NumberRow';
import { TextRow } from '../TextRow';
import { CompanyTypeRow, type ModelProps } from './choiceRows';
import { ForeignRows } from './ForeignRows';
import { RussianRows } from './RussianRows';
import { TaxModal } from './TaxModal';

const TAX_TYPES = [
  { type: TaxType.withoutVat, label: 'Без НДС' },
  { type: TaxType.withVat, label: 'С НДС' },
];

const UNDER_REVIEW =
  '- Документы загружены. Проверка подтверждающих документов плательщика НДС занимает 1-2 дня. После проверки подтверждающего документа Вам будет изменена система налогообложения.\n';

type Props = ModelProps & { hideFio?: boolean; changeCompanyType?: boolean };

export const CompanyDetailsForm = observer(function CompanyDetailsForm({ uiStore, hideFio, changeCompanyType }: Props) {
  useEffect(
    () =>
      reaction(
        () => uiStore.hasControlKeyMismatch && `${uiStore.bik} ${uiStore.payAccount}`,
        (wrongPair) => {
          if (wrongPair)
            showModal(
              'Контрольные суммы БИК\nи Р/С не совпадают',
              '• Проверьте правильность введенного БИК\n• Проверьте правильность введенного Р/С',
            );
        },
        { fireImmediately: true },
      ),
    [uiStore],
  );

  return (
    <>
      {changeCompanyType ? (
        <CompanyTypeRow uiStore={uiStore} />
      ) : (
        <TextRow label="Форма деятельности" readonly read={() => uiStore.companyTypeName} />
      )}
      <TaxRow uiStore={uiStore} />
      <NumberRow label={uiStore.innLable} length={uiStore.innMaxLength} read={() => uiStore.innText} onChangeText={uiStore.changeInnText} />
      {uiStore.isValidInn && (uiStore.isCIS ? <ForeignRows uiStore={uiStore} /> : <RussianRows uiStore={uiStore} hideFio={hideFio} />)}
      <TaxModal uiStore={uiStore} />
    </>
  );
});

const TaxRow = observer(function TaxRow({ uiStore }: ModelProps) {
  const isChecked = uiStore.isTaxCheckStatusSuccess;
  return (
    <FromItem label="Налогообложение">
      {uiStore.hasTaxFiles && (
        <MsgAlert highlight>
          <AppText>
            {!isChecked && UNDER_REVIEW}- Статус проверки документов:{' '}
            <AppText primary success={isChecked}>
              {uiStore.taxCheckStatusName}
            </AppText>
          </AppText>
        </MsgAlert>
      )}
      <View style={styles.pair}>
        {TAX_TYPES.map(({ type, label }) => (
          <AppRadioButton
            key={type}
            label={label}
            checked={uiStore.taxType === type}
            onPress={() => uiStore.chooseTaxType(type)}
            style={styles.half}
          />
        ))}
      </View>
    </FromItem>
  );
});

const styles = StyleSheet.create({ pair: { flexDirection: 'row', gap: 24 }, half: { flex: 1 } });
