import type { FeatureRoute } from '@/navigation/route';

declare module '@/navigation/route' {
  interface RouteParams {
    pickPointRate: HeaderParams & { pickPointId?: number };
  }
}

export const routes: FeatureRoute[] = [];
