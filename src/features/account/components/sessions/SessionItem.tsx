import type { ReactNode } from 'react';
import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { IconMobile, IconUnknown, IconWeb } from '@/Components/icons';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { DeviceType } from '@/stores/enums';
import type { Session } from '../../stores/Session';

const ICONS: Partial<Record<string, ImageRequireSource>> = { [DeviceType.DEVICE_WEB]: IconWeb, [DeviceType.DEVICE_NONE]: IconUnknown };

/** `children` stand at the top right. */
export function SessionItem({ session, divided, children }: { session: Session; divided?: boolean; children?: ReactNode }) {
  return (
    <View style={[styles.row, divided && styles.divided]}>
      <Image source={ICONS[session.deviceType] ?? IconMobile} resizeMode="contain" style={styles.icon} />
      <View style={styles.texts}>
        <AppText bold numberOfLines={1} style={styles.name}>
          {session.formattedDeviceName}
        </AppText>
        <AppText>{session.formattedAppVersion}</AppText>
        <AppText style={styles.time}>{`вход · ${session.formattedUpdated}`}</AppText>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingVertical: 12 },
  divided: { borderBottomWidth: 1, borderBottomColor: colors.grayBorder },
  icon: { width: 40, height: 40 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: rem(1.5) },
  time: { color: colors.grayText },
});
