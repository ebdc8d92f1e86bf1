import { observer } from 'mobx-react-lite';
import { getLengthError } from '@/helpers/validation';
import { SHORT_OKPO_LENGTH } from '../../stores/company/CompanyValidity';
import { companyTypeName } from '../../stores/company/companyRules';
import { TextRow } from '../TextRow';
import type { ModelProps } from './choiceRows';

/** The settings of a row that takes exactly so many digits. */
export const digits = (length = 0) =>
  ({ keyboardType: 'numeric', maxLength: length, hints: (text: string) => getLengthError(text, length) }) as const;

export const RussianRows = observer(function RussianRows({ uiStore, hideFio }: ModelProps & { hideFio?: boolean }) {
  const { isIP, dadataMap: locked, okpoMaxLength } = uiStore;
  const ipOkpoHints = () => [
    { invalid: uiStore.isIpOkpoInvalid, error: `Поле может содержать ${SHORT_OKPO_LENGTH} или ${okpoMaxLength} цифр` },
  ];

  return (
    <>
      <TextRow
        label="ОКПО"
        {...digits(okpoMaxLength)}
        {...(isIP && { hints: ipOkpoHints })}
        readonly={locked.okpo}
        read={() => uiStore.okpo}
        onChangeText={uiStore.setOkpo}
      />
      <TextRow
        label={isIP ? 'ОГРНИП' : 'ОГРН'}
        {...digits(uiStore.ogrnMaxLength)}
        readonly={locked.ogrn}
        read={() => uiStore.ogrn}
        onChangeText={uiStore.setOgrn}
      />
      {isIP && !hideFio && <TextRow label="ФИО" readonly={locked.fio} read={() => uiStore.fio} onChangeText={uiStore.setFio} />}
      {!isIP && (
        <>
          <TextRow
            label="КПП"
            {...digits(uiStore.kppMaxLength)}
            readonly={locked.kpp}
            read={() => uiStore.kpp}
            onChangeText={uiStore.setKpp}
          />
          <TextRow label="ОКОПФ" {...digits(uiStore.okopfMaxLength)} read={() => uiStore.okopf} onChangeText={uiStore.setOkopf} />
        </>
      )}
      <TextRow label="БИК" {...digits(uiStore.bikMaxLength)} readonly={locked.bik} read={() => uiStore.bik} onChangeText={uiStore.setBik} />
      <TextRow
        label="Расчетный счет"
        {...digits(uiStore.payAccountMaxLength)}
        read={() => uiStore.payAccount}
        onChangeText={uiStore.setPayAccount}
      />
      <TextRow
        label={companyTypeName[uiStore.companyType]}
        readonly={locked.companyName}
        read={() => uiStore.companyName}
        onChangeText={uiStore.setCompanyName}
      />
    </>
  );
});
