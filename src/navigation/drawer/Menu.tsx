import { type DrawerContentComponentProps, DrawerContentScrollView } from '@react-navigation/drawer';
import { Pressable, StyleSheet } from 'react-native';
import { AppText } from '@/Components/AppText';
import { useStore } from '@/stores/context';
import { Screens, Titles } from '../screens';
import { useMenuSync } from './useMenuSync';

export function Menu({ navigation }: DrawerContentComponentProps) {
  const { appStore } = useStore();
  useMenuSync(navigation);

  const openPointList = () => {
    navigation.navigate(Screens.myPvz);
    appStore.closeMenu();
  };

  return (
    <DrawerContentScrollView>
      <Pressable accessibilityRole="menuitem" onPress={openPointList} style={styles.row}>
        <AppText bold selectable={false}>
          {Titles[Screens.myPvz]}
        </AppText>
      </Pressable>
    </DrawerContentScrollView>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 12 },
});
