import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AddressAvatar } from '@/Components/pictures/AddressAvatar';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { useStore } from '@/stores/context';
import { Screens, Titles } from '../screens';
import { HeaderMenuItem, headerRow, RowChevron } from './HeaderMenuItem';
import { useMenuItemPress } from './useMenuItemPress';

export const AddressMenuItem = observer(function AddressMenuItem() {
  const { address, branded } = useStore().appStore.currentPickPoint;
  const press = useMenuItemPress({ screen: Screens.myPvz });
  if (!address) return <HeaderMenuItem screen={Screens.myPvz} header={Titles[Screens.myPvz]} afterAddon={<RowChevron />} />;

  // The avatar fades when it is pressed, so the colour must also lie behind it.
  return (
    <View style={styles.ground}>
      <AddressAvatar
        text={address}
        branded={branded}
        numberOfLinesText={2}
        textColor={colors.white}
        onPress={press}
        style={headerRow}
        styleBadge={styles.marker}
        styleText={styles.address}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.primary },
  marker: { borderWidth: 2, borderColor: colors.white },
  address: { fontSize: rem(1.4), fontWeight: '600' },
});
