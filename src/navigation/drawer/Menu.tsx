import { type DrawerContentComponentProps, DrawerContentScrollView, useDrawerStatus } from '@react-navigation/drawer';
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInsets } from '@/Components/screen/useInsets';
import { colors } from '@/helpers/colors';
import { platformName } from '@/platform/os';
import { useStore } from '@/stores/context';
import { AddressMenuItem } from './AddressMenuItem';
import { MenuContextProvider } from './MenuContext';
import { MenuItems } from './MenuItems';
import { startMenuPolls } from './menuPolls';
import { PushHandler } from './PushHandler';
import { UserMenu } from './UserMenu';
import { useSyncDrawerStore } from './useSyncDrawerStore';

export const Menu = observer(function Menu({ navigation }: DrawerContentComponentProps) {
  const rootStore = useStore();
  const { authenticated } = rootStore.appStore.user;
  const context = useMemo(() => ({ navigation }), [navigation]);
  const isClosed = useDrawerStatus() === 'closed';
  const { top } = useInsets();

  useSyncDrawerStore(navigation);
  useEffect(() => (authenticated ? startMenuPolls(rootStore) : undefined), [authenticated, rootStore]);

  return (
    <MenuContextProvider value={context}>
      <PushHandler navigation={navigation} />
      <View style={[styles.panel, { paddingTop: top }, isClosed && platformName === 'web' && styles.outOfReach]}>
        <DrawerContentScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          <UserMenu />
          <AddressMenuItem />
          <MenuItems />
        </DrawerContentScrollView>
      </View>
    </MenuContextProvider>
  );
});

// A browser only moves the closed panel aside, where the Tab and Enter of a hardware scanner would still reach its rows.
const outOfReach: object = { visibility: 'hidden', transitionProperty: 'visibility', transitionDelay: '300ms' };

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: colors.primary },
  scroll: { backgroundColor: colors.white },
  content: { paddingTop: 0, paddingStart: 0, paddingEnd: 0 },
  outOfReach,
});
