import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';

interface Props {
  title: ReactNode;
  icon?: ImageSourcePropType;
  /** Shows the title alone. */
  hide?: boolean;
  msg?: string;
  subMsg?: string;
  actions?: ReactNode;
}

export function RepkgStepCard({ title, icon, hide, msg, subMsg, actions }: Props) {
  if (hide)
    return (
      <View style={[styles.card, styles.collapsed]}>
        <AppText style={styles.note}>{title}</AppText>
      </View>
    );

  return (
    <View style={styles.card}>
      {icon !== undefined && <Image source={icon} resizeMode="contain" style={styles.icon} />}
      <AppText bold style={styles.title}>
        {title}
      </AppText>
      <AppText style={styles.message}>{msg}</AppText>
      <AppText style={styles.note}>{subMsg}</AppText>
      {actions}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12, borderLeftWidth: 4, borderLeftColor: colors.black, borderRadius: 4, backgroundColor: colors.alabaster },
  collapsed: { borderLeftColor: colors.grayLight },
  icon: { width: 40, height: 40 },
  title: { fontSize: rem(1.7), color: colors.black },
  message: { fontSize: rem(1.5), color: colors.black },
  note: { fontSize: rem(1.4), color: colors.gray },
});
