import type { FeatureModals } from '@/navigation/route';

export const modals: FeatureModals = {};
