import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { colors } from '@/helpers/colors';

/** Grows sideways for a long number, which must never be cut. */
export function CellBadge({ cell, size, background }: { cell: number; size: number; background: string }) {
  return (
    <View style={[styles.badge, { minWidth: size, height: size, backgroundColor: background }]}>
      <AppText bold selectable={false} accessibilityLabel={`Ячейка ${cell}`} style={{ fontSize: size * 0.4, color: colors.primary }}>
        {String(cell)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6, borderRadius: 999 },
});
