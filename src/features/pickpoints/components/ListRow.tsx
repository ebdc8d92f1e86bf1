import { StyleSheet } from 'react-native';
import { AddressAvatar } from '@/Components/pictures/AddressAvatar';
import type { AvatarProps } from '@/Components/pictures/Avatar';
import { colors } from '@/helpers/colors';

type Props = AvatarProps & { height: number; isLast: boolean; dimmed: boolean };

/** What the rows of points and of orders have in common. */
export function ListRow({ height, isLast, dimmed, styleBadge, ...avatar }: Props) {
  return (
    <AddressAvatar
      {...avatar}
      numberOfLinesText={5}
      style={[styles.row, { minHeight: height }, !isLast && styles.divider]}
      styleBadge={[styleBadge, dimmed && styles.dimmedMarker]}
      styleText={dimmed && styles.dimmedText}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16 },
  divider: { borderBottomWidth: 1, borderBottomColor: colors.grayBorder },
  dimmedMarker: { opacity: 0.4 },
  dimmedText: { opacity: 0.2 },
});
