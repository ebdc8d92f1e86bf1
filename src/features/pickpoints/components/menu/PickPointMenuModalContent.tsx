import { observer } from 'mobx-react-lite';
import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { IconDisabled2, IconPoint } from '@/Components/icons';
import { AppText } from '@/Components/text/AppText';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { getDate } from '@/helpers/dates';
import { useStore } from '@/stores/context';
import { isPickPointBlocked } from '@/stores/pickPoints/blocked';
import type { PickPointListItem } from '../../stores/listItems';
import { getMenuEntries, pressMenuEntry } from './menuEntries';
import { getInfo, getStatusLines, type StatusLine } from './statusLines';

export const PickPointMenuModalContent = observer(function PickPointMenuModalContent() {
  const root = useStore();
  const item = root.pickPointsUiStore.selectedPickpointMenu;

  return (
    <>
      <View style={[styles.row, styles.header]}>
        <Image source={IconPoint} style={styles.icon} />
        <AppText bold accessibilityRole="header" style={styles.text}>
          {item?.name}
        </AppText>
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        {item && <Status item={item} />}
        {getMenuEntries(root, item).map((entry) => (
          <TouchableOpacity
            key={entry.text}
            accessibilityRole="button"
            onPress={() => pressMenuEntry(root, entry)}
            style={[styles.row, styles.entry]}
          >
            <Image source={entry.icon} resizeMode="contain" style={styles.icon} />
            <AppText selectable={false} style={styles.text}>
              {entry.text}
            </AppText>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </>
  );
});

const Status = observer(function Status({ item }: { item: PickPointListItem }) {
  const { pickPointsUiStore: store, appStore } = useStore();
  const reason = store.normalizeReason(item.restrictionReason);

  if (isPickPointBlocked(item)) {
    return (
      <View style={styles.status}>
        <Line danger icon={IconDisabled2} text={`Заблокирован ${getDate(item.blockTime, false)}`} />
        <MsgAlert type="danger">{getInfo(reason, item.blockReason).join('\n')}</MsgAlert>
      </View>
    );
  }
  const lines = appStore.isEmployeeOnPickpoint(item.id) ? [] : getStatusLines(item, reason);
  if (lines.length === 0) return null;
  return (
    <View style={[styles.status, styles.divided]}>
      {lines.map((line) => (
        <Line key={line.text} {...line} />
      ))}
    </View>
  );
});

function Line({ icon, text, info, danger }: StatusLine & { danger?: boolean }) {
  return (
    <View style={styles.line}>
      <Image source={icon} resizeMode="contain" style={styles.lineIcon} />
      <View style={styles.lineTexts}>
        <AppText danger={danger}>{text}</AppText>
        {info?.map((subLine) => (
          <AppText key={subLine} style={styles.subLine}>
            {subLine}
          </AppText>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  header: { paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: colors.grayBorder },
  content: { paddingBottom: 16 },
  entry: { minHeight: 48 },
  icon: { width: 24, height: 24 },
  text: { flex: 1, fontSize: rem(1.6), color: colors.black },
  status: { gap: 10, padding: 16 },
  divided: { marginBottom: 8, borderBottomWidth: 1, borderBottomColor: colors.grayBorder },
  line: { flexDirection: 'row', gap: 12 },
  lineIcon: { width: 18, height: 18, marginHorizontal: 3 },
  lineTexts: { flex: 1, gap: 2 },
  subLine: { fontStyle: 'italic', color: colors.gray },
});
