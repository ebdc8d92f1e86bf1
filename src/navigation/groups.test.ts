import { chooseGroup, routesOf } from './groups';
import type { Group } from './route';
import { allRoutes } from './routes';

test('no navigator gets a key twice, and each starts with its first route', () => {
  const first: [Group, string][] = [
    ['registration', 'registration'],
    ['signedOut', 'home'],
    ['signedIn', 'drawer'],
    ['drawer', 'myPvz'],
  ];
  for (const [group, key] of first) expect(routesOf(allRoutes, group)[0]?.key).toBe(key);
  expect(new Set(allRoutes.map(({ key }) => key)).size).toBe(allRoutes.length);
});

test.each([
  [{}, 'signedIn'],
  [{ user: { authenticated: false } }, 'signedOut'],
  [{ needRegistration: true }, 'registration'],
  [{ needRegistration: true, skipRegistration: false }, 'registration'],
  [{ needRegistration: true, skipRegistration: true }, 'signedIn'],
  [{ changeRole: true, skipRegistration: true, user: { authenticated: false } }, 'registration'],
])('a session with %j shows the group %s', (session, group) => {
  expect(chooseGroup({ needRegistration: false, changeRole: false, user: { authenticated: true }, ...session })).toBe(group);
});
