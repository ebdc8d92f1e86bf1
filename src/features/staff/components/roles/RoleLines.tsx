import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { colors } from '@/helpers/colors';
import type { ColleagueELockRole } from '../../stores/ColleagueELockRole';
import type { ColleaguePickPointRole } from '../../stores/ColleaguePickPointRole';
import { describeRole, ROLE_COLORS } from '../../stores/roleVocabulary';

interface Props {
  row: ColleaguePickPointRole;
  eLockRole?: ColleagueELockRole;
  /** The line of the new role takes its place even while nothing is changed. */
  keepsPlace?: boolean;
}

/** A point's address with the colleague's saved and chosen role there. */
export const RoleLines = observer(function RoleLines({ row, eLockRole, keepsPlace }: Props) {
  const isChanged = row.hasRoleChanges || Boolean(eLockRole?.hasRoleChanges);
  return (
    <View style={styles.lines}>
      <AppText style={styles.address}>{row.address.trimStart()}</AppText>
      <AppText>
        Текущая роль: <AppText style={{ color: ROLE_COLORS[row.role] }}>{describeRole(row.role, eLockRole?.cachedRole)}</AppText>
      </AppText>
      {(isChanged || keepsPlace) && (
        <AppText aria-hidden={!isChanged} style={!isChanged && styles.transparent}>
          Новая роль: <AppText success>{describeRole(row.roleOption.value, eLockRole?.role)}</AppText>
        </AppText>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  lines: { flexShrink: 1, flexGrow: 1, gap: 4 },
  address: { color: colors.gray },
  transparent: { opacity: 0 },
});
