import type { FeatureModals } from '@/navigation/route';

export const modals: FeatureModals = {
  RETURN_BOX_CREATE_MODAL: () => require('./components/ReturnBoxCreateModal').ReturnBoxCreateModal,
  RETURN_FROM_HOME_MODAL: () => require('./components/ReturnFromHomeModal').ReturnFromHomeModal,
};
