import { headerBack, headerDefault } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';

export const routes: FeatureRoute[] = [
  {
    key: 'registration',
    groups: ['registration', 'signedIn'],
    // There is no menu yet.
    header: headerDefault({ headerLeft: false }),
    getComponent: () => require('./screens/RegistrationScreen').RegistrationScreen,
  },
  {
    key: 'registrationStep1',
    groups: ['registration', 'signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/RegistrationStep1Screen').RegistrationStep1Screen,
  },
  {
    key: 'registrationStep2',
    groups: ['registration', 'signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/RegistrationStep2Screen').RegistrationStep2Screen,
  },
  {
    key: 'registrationStep3',
    groups: ['registration', 'signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/RegistrationStep3Screen').RegistrationStep3Screen,
  },
  {
    key: 'registrationStep4',
    groups: ['registration', 'signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/RegistrationStep4Screen').RegistrationStep4Screen,
  },
  {
    key: 'companiesList',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/CompaniesListScreen').CompaniesListScreen,
  },
  {
    key: 'editCompany',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/EditCompanyScreen').EditCompanyScreen,
  },
  {
    key: 'addCompany',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/AddCompanyScreen').AddCompanyScreen,
  },
  {
    key: 'editProfileScreen',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/EditProfileScreen').EditProfileScreen,
  },
  {
    key: 'changeOwnerScreen',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ChangeOwnerScreen').ChangeOwnerScreen,
  },
  {
    key: 'changeOwnerCodeValidateScreen',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ChangeOwnerCodeValidateScreen').ChangeOwnerCodeValidateScreen,
  },
  { key: 'profileScreen', groups: ['drawer'], getComponent: () => require('./screens/ProfileScreen').ProfileScreen },
  { key: 'sessionsScreen', groups: ['drawer'], getComponent: () => require('./screens/SessionsScreen').SessionsScreen },
];
