import { headerBack, headerText } from '@/navigation/headers/common';
import type { FeatureRoute, RouteHeader } from '@/navigation/route';

declare module '@/navigation/route' {
  interface RouteParams {
    colleagueRoles: { colleagueId: number; subTitle: string };
  }
}

const headerDetalization = (leftMenu: boolean): RouteHeader => ({
  getComponent: () => require('./components/statistics/HeaderDetalization').HeaderDetalization,
  props: { leftMenu },
});

export const routes: FeatureRoute[] = [
  { key: 'colleagues', groups: ['drawer'], getComponent: () => require('./screens/ColleaguesScreen').ColleaguesScreen },
  {
    key: 'addColleague',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/AddColleagueScreen').AddColleagueScreen,
  },
  {
    key: 'colleagueRoles',
    groups: ['signedIn'],
    header: { getComponent: () => require('./components/roles/HeaderColleagueRoles').HeaderColleagueRoles },
    getComponent: () => require('./screens/ColleagueEditScreen').ColleagueEditScreen,
  },
  {
    key: 'employeeProfile',
    groups: ['drawer'],
    header: headerDetalization(true),
    getComponent: () => require('./screens/EmployeeProfileScreen').EmployeeProfileScreen,
  },
  {
    key: 'employeeStatDetalizationScreen',
    groups: ['signedIn'],
    header: headerDetalization(false),
    getComponent: () => require('./screens/EmployeeStatDetalizationScreen').EmployeeStatDetalizationScreen,
  },
  { key: 'employeeSearch', groups: ['drawer'], getComponent: () => require('./screens/SearchColleaguesScreen').SearchColleaguesScreen },
  {
    key: 'vacancyCreateForm',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/VacancyCreateForm').VacancyCreateForm,
  },
  {
    key: 'vacancyPotentialEmployeeList',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/VacancyPotentialEmployeeList').VacancyPotentialEmployeeList,
  },
];
