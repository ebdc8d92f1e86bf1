import type { FeatureModals } from '@/navigation/route';

export const modals: FeatureModals = {
  SOFT_UPDATE_MODAL: () => require('./components/SoftUpdateModal').SoftUpdateModal,
};
