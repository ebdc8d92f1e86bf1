import { StyleSheet } from 'react-native';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';

/** What all goods cards share: a photo at the left, a column of lines at the right. */
export const cardStyles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  column: { flex: 1, gap: 6 },
  // Wraps, so that a chip never cuts off the end of a code.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: 6, rowGap: 4 },
  code: { flexShrink: 1 },
  price: { fontSize: rem(1.5), fontWeight: 'bold', color: colors.black },
  brand: { fontSize: rem(1.2), fontWeight: '600', color: colors.black, textTransform: 'uppercase' },
  name: { fontSize: rem(1.3), color: colors.gray },
});
