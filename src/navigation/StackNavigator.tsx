import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { CustomModalWrapper } from '@/Components/CustomModal/CustomModalWrapper';
import { RequestsListButton } from '@/dev/RequestsListButton';
import { signInRoutes } from '@/features/session/signInRoutes';
import { colors } from '@/helpers/colors';
import { customModalStore, MODALS_STATUS } from '@/helpers/modalQueue';
import { routingIntegration } from '@/platform/errorReporter';
import { linking } from '@/platform/history';
import { appManifest } from '@/platform/manifest';
import { useStore } from '@/stores/context';
import { ErrorBoundary } from './ErrorBoundary';
import { chooseGroup, routesOf } from './groups';
import { loadedMainScreens } from './loadMainScreens';
import { navigationRef, openAwaitedRoute } from './ref';
import type { FeatureRoute, Group, ParamList } from './route';
import { rules } from './rules';
import { screenProps } from './screenProps';

const Stack = createNativeStackNavigator<ParamList>();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, primary: colors.primary, background: colors.white } };

const screensOf = (routes: FeatureRoute[], group: Group) =>
  routesOf(routes, group).map((route) => <Stack.Screen key={route.key} {...screenProps(route)} />);

function closeOpenModal() {
  const modal = customModalStore.currentModal;
  if (modal?.modalStatus === MODALS_STATUS.OPENED) customModalStore.changeModalStatusToClose(modal.modalName);
}

const Routes = observer(function Routes() {
  const { appStore } = useStore();
  const routes = loadedMainScreens()?.allRoutes ?? signInRoutes;
  const group = chooseGroup(appStore);
  // A new key closes the group's open routes, so that choosing a role leads away from the registration screens.
  const groupKey = group === 'signedIn' ? appStore.skipRegistration?.toString() : undefined;

  return useMemo(
    () => (
      <Stack.Navigator UNSTABLE_router={rules}>
        <Stack.Group navigationKey={groupKey}>{screensOf(routes, group)}</Stack.Group>
        {screensOf(routes, 'every')}
      </Stack.Navigator>
    ),
    [routes, group, groupKey],
  );
});

export const StackNavigator = observer(function StackNavigator() {
  return (
    <NavigationContainer
      ref={navigationRef}
      navigationInChildEnabled
      theme={theme}
      linking={linking}
      documentTitle={{ enabled: false }}
      onReady={() => {
        routingIntegration.registerNavigationContainer(navigationRef);
        openAwaitedRoute();
      }}
      onStateChange={() => {
        closeOpenModal();
        openAwaitedRoute();
      }}
    >
      <ErrorBoundary>
        <CustomModalWrapper sheets={loadedMainScreens()?.sheets}>
          <Routes />
        </CustomModalWrapper>
        {!appManifest.isRelease && <RequestsListButton />}
      </ErrorBoundary>
    </NavigationContainer>
  );
});
