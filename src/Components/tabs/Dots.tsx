import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';

export interface DotsProps {
  style?: StyleProp<ViewStyle>;
  /** Its fill must be that of the surface behind the leader. */
  curtainStyle?: StyleProp<ViewStyle>;
}

/** A phone draws a dotted border only on all four sides, so a curtain hides three of them. */
export function Dots({ style, curtainStyle }: DotsProps) {
  return (
    <View style={[styles.leader, style]}>
      <View style={[StyleSheet.absoluteFill, styles.frame]} />
      <View style={[styles.curtain, curtainStyle]} />
    </View>
  );
}

/** Reaches up to the hints of a `ListItem`. */
export function HandingDots({ style, curtainStyle }: DotsProps) {
  return <Dots style={[styles.handing, style]} curtainStyle={curtainStyle} />;
}

const styles = StyleSheet.create({
  leader: { flex: 1, height: 10, marginHorizontal: 4 },
  frame: { borderWidth: 2, borderStyle: 'dotted', borderColor: colors.gray, borderRadius: 1 },
  curtain: { position: 'absolute', top: -1, left: -1, right: -1, bottom: 2, backgroundColor: colors.grayBackground },
  handing: { marginRight: -10 },
});
