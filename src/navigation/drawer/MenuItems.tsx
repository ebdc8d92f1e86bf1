import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useStore } from '@/stores/context';
import { MenuItem } from './MenuItem';
import { MenuItemGroup } from './MenuItemGroup';
import { auditorRow, menuCatalogue } from './menuCatalogue';

export const MenuItems = observer(function MenuItems() {
  const rootStore = useStore();
  if (!rootStore.appStore.isAuditorOnCurrentPickpoint())
    return menuCatalogue(rootStore).map((group) => <MenuItemGroup key={group.name} {...group} />);

  return (
    <View accessibilityRole="menu" style={styles.alone}>
      <MenuItem {...auditorRow} />
    </View>
  );
});

const styles = StyleSheet.create({ alone: { paddingTop: 8 } });
