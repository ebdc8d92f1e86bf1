import { StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/helpers/colors';
import { appManifest } from '@/platform/manifest';

/** Lies on the upper edge of the header, above its buttons' icons, and lets touches through. */
export function VersionNumber() {
  const { top } = useSafeAreaInsets();
  return (
    <Text allowFontScaling={false} style={[styles.label, { top }]}>
      {appManifest.version}
    </Text>
  );
}

const styles = StyleSheet.create({
  label: { position: 'absolute', right: 5, fontSize: 9, lineHeight: 13, color: colors.whiteTransparent, pointerEvents: 'none' },
});
