export enum Sort {
  none = 0,
  asc = 1,
  desc = 2,
}

export interface FilterOption<Value = number> {
  label: string;
  value: Value;
}

export interface BalanceFilters {
  selectedPickpointsFilter: FilterOption;
  selectedSort: FilterOption<Sort>;
  /** "DD.MM.YY", as typed. */
  dateFrom?: string;
  dateTo?: string;
  selectedTransactionFilter: FilterOption<number | undefined>;
}

export const defaultFilter: BalanceFilters = {
  selectedPickpointsFilter: { label: 'Все ПВЗ', value: 0 },
  selectedSort: { label: 'Не выбрано', value: Sort.none },
  selectedTransactionFilter: { label: '', value: undefined },
};

export const sortFilter: readonly FilterOption<Sort>[] = [
  defaultFilter.selectedSort,
  { label: 'От старых к новым', value: Sort.asc },
  { label: 'От новых к старым', value: Sort.desc },
];

export const DATE_FORMAT = 'DD.MM.YYYY [в] HH:mm:ss';
