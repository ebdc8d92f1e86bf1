import { createDrawerNavigator, type DrawerContentComponentProps } from '@react-navigation/drawer';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from '@/stores/context';
import { featureRoutes } from '../features';
import { routesOf } from '../groups';
import type { ParamList } from '../route';
import { screenProps } from '../screenProps';
import { Screens, SwipeMenuDisableScreens } from '../screens';
import { Menu } from './Menu';

const NO_SWIPE_EDGE = -10;

const Drawer = createDrawerNavigator<ParamList>();

const drawerContent = (props: DrawerContentComponentProps) => <Menu {...props} />;

export const DrawerNavigator = observer(function DrawerNavigator() {
  const { currentScreen } = useStore().appStore;
  const [screens] = useState(() =>
    routesOf(featureRoutes, 'drawer').map((route) => <Drawer.Screen key={route.key} {...screenProps(route)} />),
  );
  const swipeEdgeWidth = currentScreen && SwipeMenuDisableScreens.has(currentScreen) ? NO_SWIPE_EDGE : undefined;

  return (
    <Drawer.Navigator
      initialRouteName={Screens.myPvz}
      backBehavior="initialRoute"
      drawerContent={drawerContent}
      screenOptions={{ drawerType: 'front', drawerStyle: styles.panel, overlayAccessibilityLabel: 'Закрыть меню', swipeEdgeWidth }}
    >
      {screens}
    </Drawer.Navigator>
  );
});

const styles = StyleSheet.create({ panel: { width: 312, borderTopRightRadius: 0, borderBottomRightRadius: 0 } });
