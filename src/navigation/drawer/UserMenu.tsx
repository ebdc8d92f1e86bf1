import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { RatingBadge } from '@/features/pickpoints/shared/RatingBadge';
import { colors } from '@/helpers/colors';
import { phonePipe } from '@/helpers/phones';
import { useStore } from '@/stores/context';
import { Screens } from '../screens';
import { HeaderMenuItem, RowChevron } from './HeaderMenuItem';
import { roleLabel } from './menuAccess';

export const UserMenu = observer(function UserMenu() {
  const { appStore } = useStore();
  const { last_name, first_name, middle_name, phone, country } = appStore.user.info;

  return (
    <HeaderMenuItem
      screen={Screens.profileScreen}
      beforeHeader={roleLabel(appStore)}
      header={[last_name, first_name, middle_name].filter(Boolean).join(' ')}
      subHeader={phonePipe(phone, country)}
      ratingBadge={appStore.userRating ? <RatingBadge rate={appStore.userRating} style={styles.rating} /> : null}
      afterAddon={<RowChevron />}
      style={styles.row}
    />
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 104, paddingVertical: 20, borderTopWidth: 0 },
  rating: { color: colors.white },
});
