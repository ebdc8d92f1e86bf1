import { observer } from 'mobx-react-lite';
import { SHORT_OKPO_LENGTH } from '../../stores/company/CompanyValidity';
import { companyTypeName } from '../../stores/company/companyRules';
import { NumberRow } from '../NumberRow';
import { TextRow } from '../TextRow';
import type { ModelProps } from './choiceRows';

export const RussianRows = observer(function RussianRows({ uiStore, hideFio }: ModelProps & { hideFio?: boolean }) {
  const { isIP, dadataMap: locked, okpoMaxLength } = uiStore;
  const ipOkpoHints = () => [
    { invalid: uiStore.isIpOkpoInvalid, error: `Поле может содержать ${SHORT_OKPO_LENGTH} или ${okpoMaxLength} цифр` },
  ];

  return (
    <>
      <NumberRow
        label="ОКПО"
        length={okpoMaxLength}
        {...(isIP && { hints: ipOkpoHints })}
        readonly={locked.okpo}
        read={() => uiStore.okpo}
        onChangeText={uiStore.setOkpo}
      />
      <NumberRow
        label={isIP ? 'ОГРНИП' : 'ОГРН'}
        length={uiStore.ogrnMaxLength}
        readonly={locked.ogrn}
        read={() => uiStore.ogrn}
        onChangeText={uiStore.setOgrn}
      />
      {isIP && !hideFio && <TextRow label="ФИО" readonly={locked.fio} read={() => uiStore.fio} onChangeText={uiStore.setFio} />}
      {!isIP && (
        <>
          <NumberRow
            label="КПП"
            length={uiStore.kppMaxLength}
            readonly={locked.kpp}
            read={() => uiStore.kpp}
            onChangeText={uiStore.setKpp}
          />
          <NumberRow label="ОКОПФ" length={uiStore.okopfMaxLength} read={() => uiStore.okopf} onChangeText={uiStore.setOkopf} />
        </>
      )}
      <NumberRow label="БИК" length={uiStore.bikMaxLength} readonly={locked.bik} read={() => uiStore.bik} onChangeText={uiStore.setBik} />
      <NumberRow
        label="Расчетный счет"
        length={uiStore.payAccountMaxLength}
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
