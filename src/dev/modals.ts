import type { FeatureModals } from '@/navigation/route';

export const modals: FeatureModals = {
  REQUEST_LIST_PASSWORD_MODAL: () => require('./RequestsListPasswordModal').RequestsListPasswordModal,
};
