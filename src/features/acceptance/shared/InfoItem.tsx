import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem, viewCentered } from '@/Components/theme';
import { colors } from '@/helpers/colors';

export function InfoItem({ children }: { children: ReactNode }) {
  return (
    <View style={viewCentered}>
      <AppText style={styles.text}>{children}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({ text: { fontSize: rem(1.6), lineHeight: rem(2.2), color: colors.black, textAlign: 'center' } });
