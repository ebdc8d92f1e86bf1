import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';

/** The strip with the grey bar at the top of a sheet. A gesture detector adds props of its own, hence the rest. */
export function SheetHandle({ lineStyle, ...rest }: ViewProps & { lineStyle?: StyleProp<ViewStyle> }) {
  return (
    <View {...rest} testID="sheet-handle" style={styles.strip}>
      <View style={[styles.line, lineStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { minHeight: 36, alignItems: 'center', justifyContent: 'center' },
  line: { width: 44, height: 5, borderRadius: 3, backgroundColor: colors.grayLight },
});
