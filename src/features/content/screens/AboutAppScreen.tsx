import { Image, StyleSheet, View } from 'react-native';
import { IconPickPointZL } from '@/Components/icons';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { device } from '@/platform/device';
import { appManifest } from '@/platform/manifest';
import { platformName } from '@/platform/os';

const SYSTEMS: Record<string, string> = { ios: 'IOS', android: 'Android' };

export function AboutAppScreen() {
  const facts = [
    ['Версия приложения', `v.${appManifest.version}`],
    ['Операционная система', `${SYSTEMS[platformName] ?? 'Web'} ${device.osVersion ?? ''}`.trim()],
    ['Устройство', device.name || 'Неизвестно'],
  ];
  return (
    <BaseScreen>
      <Image source={IconPickPointZL} resizeMode="contain" style={styles.logo} />
      {facts.map(([label, value]) => (
        <View key={label} style={styles.fact}>
          <AppText style={styles.label}>{label}</AppText>
          <AppText style={styles.value}>{value}</AppText>
        </View>
      ))}
    </BaseScreen>
  );
}

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', width: 140, height: 140, marginBottom: 24 },
  fact: { gap: 4, paddingVertical: 12 },
  label: { fontSize: rem(1.3), color: colors.grayText },
  value: { fontSize: rem(1.8), color: colors.black },
});
