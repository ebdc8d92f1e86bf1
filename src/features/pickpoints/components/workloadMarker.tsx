import { StyleSheet, View } from 'react-native';
import type { AvatarProps } from '@/Components/pictures/Avatar';
import { colors } from '@/helpers/colors';
import { getWorkloadColor } from '../shared/workload';

const SIDE = 48;
/** From here on the fill stands behind the whole text. */
const WHITE_TEXT_FROM = 62;

/** Turns a row's round marker into a glass that fills from the bottom. */
export function workloadMarker(workload: number): Partial<AvatarProps> {
  const color = getWorkloadColor(workload);
  const top = SIDE - (Math.min(workload, 100) / 100) * SIDE;
  return {
    avatar: `${workload}%`,
    badgeAccessibilityLabel: `Загруженность ${workload}%`,
    badgeChildren: <View style={[styles.fill, { top, backgroundColor: color }]} />,
    styleBadge: [styles.marker, { borderColor: color }],
    styleBadgeText: [styles.text, { color: workload >= WHITE_TEXT_FROM ? colors.white : colors.black }],
  };
}

const styles = StyleSheet.create({
  marker: { backgroundColor: 'transparent', borderWidth: 1 },
  fill: { position: 'absolute', width: SIDE, height: 100 },
  text: { fontSize: 14, fontWeight: 'bold' },
});
