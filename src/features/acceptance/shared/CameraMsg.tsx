import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';

export interface CameraMsgProps {
  header?: string;
  text?: string;
  backgroundColor?: string;
}

export function CameraMsg({ header, text, backgroundColor = 'rgba(0, 0, 0, 0.7)' }: CameraMsgProps) {
  return (
    <View accessibilityLiveRegion="polite" style={[styles.banner, { backgroundColor }]}>
      <AppText white bold selectable={false} style={styles.text}>
        {header}
      </AppText>
      <AppText white selectable={false} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { position: 'absolute', top: 16, left: 40, right: 40, gap: 4, paddingVertical: 12, paddingHorizontal: 16, borderRadius: 12 },
  text: { fontSize: rem(1.6), lineHeight: rem(2.2), textAlign: 'center' },
});
