import type { FeatureModals } from '@/navigation/route';

export const modals: FeatureModals = {
  PVZ_SETTINGS_MODAL: () => require('./components/menu/PickPointMenuModalContent').PickPointMenuModalContent,
};
