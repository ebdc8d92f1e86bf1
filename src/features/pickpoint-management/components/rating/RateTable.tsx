import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { colors } from '@/helpers/colors';

type Cells = readonly ReactNode[];

export function RateTable({ header, body, style }: { header: readonly string[]; body: readonly Cells[]; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.table, style]}>
      <Row cells={header} isHeader />
      {[...body.entries()].map(([place, cells]) => (
        <Row key={place} cells={cells} />
      ))}
    </View>
  );
}

function Row({ cells, isHeader }: { cells: Cells; isHeader?: boolean }) {
  return (
    <View style={[styles.row, isHeader && styles.header]}>
      {[...cells.entries()].map(([place, cell]) => (
        <View key={place} style={styles.cell}>
          <AppText bold={isHeader} style={styles.text}>
            {cell}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { marginTop: 8, borderTopWidth: 1, borderLeftWidth: 1, borderColor: colors.grayBorder },
  row: { flexDirection: 'row' },
  header: { height: 40, backgroundColor: colors.primaryMute },
  cell: { flex: 1, justifyContent: 'center', padding: 6, borderRightWidth: 1, borderBottomWidth: 1, borderColor: colors.grayBorder },
  text: { color: '#000000', textAlign: 'right' },
});
