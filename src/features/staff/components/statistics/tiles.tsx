import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { formatNumber } from '@/helpers/format';

const ACCENTS = { mainYell: colors.yellow, mainBlue: colors.blue, mainGreen: colors.green, mainRedd: colors.danger, backText: colors.gray };

interface BoxProps {
  header: string;
  count?: number | null;
  icon: ImageSourcePropType;
  borderColor: keyof typeof ACCENTS;
  filled?: boolean;
}

export function EmployeeInfoBox({ header, count, icon, borderColor, filled }: BoxProps) {
  const accent = ACCENTS[borderColor];
  const color = filled ? colors.white : accent;
  return (
    <View style={[styles.box, { borderColor: accent }, filled && { backgroundColor: accent }]}>
      <AppText style={{ color }}>{header}</AppText>
      <View style={styles.figure}>
        <Image source={icon} tintColor={color} resizeMode="contain" style={styles.icon} />
        <AppText bold style={[styles.count, { color }]}>
          {formatNumber(count ?? 0, false)}
        </AppText>
      </View>
    </View>
  );
}

/** Two to a row. */
export function Tiles({ children }: { children: ReactNode }) {
  return <View style={styles.tiles}>{children}</View>;
}

export function EmployeeInfoContainer({ text, children }: { text: string; children: ReactNode }) {
  return (
    <View style={styles.block}>
      <AppText bold style={styles.title}>
        {text}
      </AppText>
      {children}
    </View>
  );
}

export function EmployeeProfileTableRow({ title, values: [count, sum] }: { title: string; values: [count: string, sum: string] }) {
  return (
    <View style={styles.row}>
      <AppText style={styles.half}>{title}</AppText>
      <View style={[styles.half, styles.values]}>
        <AppText bold>{count}</AppText>
        <AppText bold>{sum}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
  box: { flexGrow: 1, flexBasis: '45%', gap: 6, padding: 10, borderWidth: 2, borderRadius: 12 },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 22, height: 22 },
  count: { flexShrink: 1, fontSize: rem(1.7) },
  block: { marginTop: 20 },
  title: { paddingBottom: 8, fontSize: rem(1.6), borderBottomWidth: 1, borderBottomColor: colors.grayBorder },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  half: { width: '50%' },
  values: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, paddingLeft: 16 },
});
