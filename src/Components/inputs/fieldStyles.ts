import { StyleSheet } from 'react-native';
import { colors } from '@/helpers/colors';
import { MAX_Z_INDEX } from '@/helpers/zIndex';
import { rem } from '../theme';

/** The look that text inputs, drop-downs and their lists share. */
export const fieldStyles = StyleSheet.create({
  box: { minHeight: 48, paddingVertical: 10, paddingHorizontal: 16, borderWidth: 1, borderColor: colors.grayLight, borderRadius: 8 },
  text: { fontSize: rem(1.4), color: colors.black },
  focused: { borderColor: colors.primary },
  disabled: { backgroundColor: '#E6E6E6' },
  // The border marks the focus. A browser's own ring ignores its width unless a style is named as well.
  noOutline: { outlineStyle: 'solid', outlineWidth: 0 },
  raised: { zIndex: MAX_Z_INDEX + 1 },
  list: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    marginTop: 4,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: '0 6px 20px rgba(0, 0, 0, 0.14)',
  },
  pressedRow: { backgroundColor: colors.grayBackground },
});
