import { StyleSheet } from 'react-native';
import { colors } from '@/helpers/colors';

export const layout = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  /** For what spans a whole screen. */
  edgeToEdge: { marginHorizontal: -16 },
  /** Stands in for a screen. */
  window: { height: 220, overflow: 'hidden', borderWidth: 1, borderColor: colors.grayBorder },
  onBrand: { padding: 8, backgroundColor: colors.primary },
  onWhite: { backgroundColor: colors.white },
});
