import type { FeatureModals } from '@/navigation/route';

export const modals: FeatureModals = {
  DISPUTE_GOODS_DATE_FILTER_MODAL: () => require('./components/defects/DateFilterModal').DateFilterModal,
  DISPUTE_GOODS_TRANSACTION_FILTER_MODAL: () => require('./components/defects/sheets').TransactionFilterModal,
  DISPUTE_GOODS_SORT_BY_DATE: () => require('./components/defects/sheets').SortByDateModal,
  DISPUTE_GOODS_INFO_MODAL: () => require('./components/defects/sheets').CantDisputeInfoModal,
  DISPUTE_GOODS_PICKPOINT_FILTER_MODAL: () => require('./components/defects/sheets').PickPointFilterModal,
};
