import type { ComponentType } from 'react';
import type { MODALS } from '@/helpers/modalQueue';
import type { ScreenKey, Screens } from './screens';

/** The three groups of the stack, the drawer inside the signed-in group, and `every` for a route of all three stack groups. */
export type Group = 'registration' | 'signedOut' | 'signedIn' | 'drawer' | 'every';

export type RouteHeader = { getComponent: () => ComponentType<never>; props?: object };

/** Every `routes.ts` is loaded at start, so screens and headers are named by functions that run at the first visit. */
export type FeatureRoute = {
  key: ScreenKey;
  groups: Group[];
  getComponent: () => ComponentType;
  /** Absent: `HeaderDefault`. `false`: no bar. */
  header?: false | RouteHeader;
  initialParams?: object;
};

export type FeatureModals = { [name in keyof typeof MODALS]?: () => ComponentType<never> };

/** Parameters by route key. A feature adds its own with `declare module '@/navigation/route'` in its `routes.ts`. */
export interface RouteParams {
  drawer: undefined;
}

export type HeaderParams = { title?: string; subTitle?: string };

export type ParamList = {
  [key in ScreenKey as (typeof Screens)[key]]: key extends keyof RouteParams ? RouteParams[key] : HeaderParams | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends ParamList {}
  }
}
