import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { FromItem } from '@/Components/inputs/FromItem';
import { SingleDropDown } from '@/Components/inputs/SingleDropDown';
import { AppText } from '@/Components/text/AppText';
import { reportFailure } from '@/helpers/reportFailure';
import { useStore } from '@/stores/context';
import { FilterSheet, PeriodInputs } from '../FilterSheet';

export const BalanceFilterModal = observer(function BalanceFilterModal() {
  const store = useStore().balanceUiStore;
  useEffect(() => {
    store.fetchTransactionOptions().catch(reportFailure);
  }, [store]);

  return (
    <FilterSheet
      isVisible={store.actionsMenu}
      canApply={store.isApplyFilterButtonActive}
      onClose={() => store.setActionsMenu(false)}
      onApply={() => void store.applyFilters()}
      onReset={() => void store.resetFilters()}
    >
      <FromItem label="Показать для ПВЗ">
        <SingleDropDown
          placeholder="Выберите ПВЗ"
          items={store.pickpointsFilter}
          value={store.selectedPickpointsFilter.value}
          onSelectItem={({ value }) => store.setSelectedPickpointsFilter(value)}
        />
      </FromItem>
      <FromItem label="Тип транзакции">
        <SingleDropDown
          placeholder="Выберите тип"
          items={store.transactionOptions ?? []}
          value={store.selectedTransactionFilter.value ?? null}
          onSelectItem={({ value }) => store.setSelectedTransactionFilter(value)}
        />
      </FromItem>
      <PeriodInputs
        mask="99.99.99"
        placeholder="ДД.ММ.ГГ"
        period={{ dateFrom: store.dateFrom, dateTo: store.dateTo }}
        onChangeFrom={(text) => store.setDateFrom(text)}
        onChangeTo={(text) => store.setDateTo(text)}
      />
      <AppText danger style={{ marginTop: 8 }}>
        {store.filterErrorString}
      </AppText>
    </FilterSheet>
  );
});
