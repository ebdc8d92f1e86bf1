import { createDrawerNavigator, type DrawerContentComponentProps } from '@react-navigation/drawer';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useStore } from '@/stores/context';
import { featureRoutes } from '../features';
import { routesOf } from '../groups';
import type { ParamList } from '../route';
import { screenProps } from '../screenProps';
import { Screens, SwipeMenuDisableScreens } from '../screens';
import { Menu } from './Menu';

const NO_SWIPE_EDGE = -10;
const PANEL_WIDTH = 312;
const ROOM_TO_CLOSE = 48;

const Drawer = createDrawerNavigator<ParamList>();

const drawerContent = (props: DrawerContentComponentProps) => <Menu {...props} />;

export const DrawerNavigator = observer(function DrawerNavigator() {
  const { currentScreen } = useStore().appStore;
  const [screens] = useState(() =>
    routesOf(featureRoutes, 'drawer').map((route) => <Drawer.Screen key={route.key} {...screenProps(route)} />),
  );
  const width = Math.min(PANEL_WIDTH, useWindowDimensions().width - ROOM_TO_CLOSE);
  const swipeEdgeWidth = currentScreen && SwipeMenuDisableScreens.has(currentScreen) ? NO_SWIPE_EDGE : undefined;

  return (
    <Drawer.Navigator
      initialRouteName={Screens.myPvz}
      backBehavior="initialRoute"
      drawerContent={drawerContent}
      screenOptions={{
        drawerType: 'front',
        drawerStyle: [styles.panel, { width }],
        overlayAccessibilityLabel: 'Закрыть меню',
        swipeEdgeWidth,
      }}
    >
      {screens}
    </Drawer.Navigator>
  );
});

const styles = StyleSheet.create({ panel: { borderTopRightRadius: 0, borderBottomRightRadius: 0 } });
