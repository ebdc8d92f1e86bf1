import type { FeatureRoute, Group } from './route';
import type { ScreenKey } from './screens';

export type StackGroup = Exclude<Group, 'drawer' | 'every'>;

type Session = { needRegistration: boolean; skipRegistration?: boolean; changeRole: boolean; user: { authenticated: boolean } };

export function chooseGroup({ needRegistration, skipRegistration, changeRole, user }: Session): StackGroup {
  if ((needRegistration && !skipRegistration) || changeRole) return 'registration';
  return user.authenticated ? 'signedIn' : 'signedOut';
}

const firstRoute: Partial<Record<Group, ScreenKey>> = {
  registration: 'registration',
  signedOut: 'home',
  signedIn: 'drawer',
  drawer: 'myPvz',
};

/** The routes of a group, led by the one with which its navigator starts. */
export function routesOf(routes: FeatureRoute[], group: Group): FeatureRoute[] {
  const isFirst = (route: FeatureRoute) => Number(route.key === firstRoute[group]);
  return routes.filter((route) => route.groups.includes(group)).sort((a, b) => isFirst(b) - isFirst(a));
}
