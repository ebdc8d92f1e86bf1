import type { FeatureRoute } from '@/navigation/route';

export const routes: FeatureRoute[] = [];
