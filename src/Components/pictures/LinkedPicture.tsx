import { Image as RemoteImage } from 'expo-image';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors } from '@/helpers/colors';
import { linkTarget, openLink } from '@/helpers/openLink';
import { hitSlop } from '@/platform/hitSlop';
import { IconDownload } from '../icons';
import { globalsStyles } from '../theme';

export function LinkedPicture({ href }: { href: string }) {
  return (
    <View style={styles.frame}>
      {/* React Native's own image draws no SVG on a phone. */}
      <RemoteImage source={linkTarget(href)} contentFit="contain" style={StyleSheet.absoluteFill} />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Скачать изображение"
        {...hitSlop(6)}
        onPress={() => openLink(href)}
        style={[styles.download, globalsStyles.centered]}
      >
        <Image source={IconDownload} style={styles.icon} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: 240, height: 180, overflow: 'hidden', borderRadius: 8, backgroundColor: colors.gallery },
  download: { position: 'absolute', top: 8, right: 8, width: 36, height: 36, borderRadius: 18, backgroundColor: colors.whiteTransparent },
  icon: { width: 24, height: 24 },
});
