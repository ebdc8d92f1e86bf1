import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppIconButton } from '@/Components/buttons/AppIconButton';
import { Badge } from '@/Components/text/Badge';
import { showAlert } from '@/platform/alert';
import { useStore } from '@/stores/context';
import type { ColleaguePickPointRole } from '../../stores/ColleaguePickPointRole';
import { RoleLines } from './RoleLines';

type Props = { row: ColleaguePickPointRole; colleagueId: number };

export const ColleagueRolesListItem = observer(function ColleagueRolesListItem({ row, colleagueId }: Props) {
  const { colleagueEditUiStore: store, colleagueELockRoleStore } = useStore();
  const eLockRole = colleagueELockRoleStore.byPoint.get(row.pickPointId);
  const refusal = store.getEditAvailabilityError(row, colleagueId);
  const undo = () => {
    row.resetRoleOption();
    eLockRole?.resetRole();
  };

  return (
    <View testID="role" style={styles.row}>
      <RoleLines row={row} eLockRole={eLockRole} />
      {refusal ? (
        <Badge
          status="primary"
          value="?"
          badgeStyle={styles.mark}
          onPress={() => showAlert('', refusal, [{ text: 'OK' }], { cancelable: false })}
        />
      ) : (
        <>
          <AppIconButton icon="edit" onPress={() => store.openEditor(row)} />
          {(row.hasRoleChanges || eLockRole?.hasRoleChanges) && (
            <AppIconButton icon="failure" accessibilityLabel="Отменить изменения" style={styles.undo} onPress={undo} />
          )}
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  mark: { width: 28, height: 28 },
  undo: { width: 32, height: 32 },
});
