import type { FeatureModals } from '@/navigation/route';

export const modals: FeatureModals = {
  DEFECT_MODAL: () => require('./components/defect/DefectModal').DefectModal,
};
