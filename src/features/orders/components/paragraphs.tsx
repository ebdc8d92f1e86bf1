import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { Description, type DescriptionProps } from '@/Components/text/Description';
import { Header } from '@/Components/text/Header';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';

export const WARNING_COLOR = '#ff773c';

export function Subheading({ children }: { children: ReactNode }) {
  return (
    <Header level="second" bold style={styles.subheading}>
      {children}
    </Header>
  );
}

export function Paragraph({ style, ...text }: DescriptionProps) {
  return <Description {...text} noMargin style={[!text.noMargin && styles.paragraph, style]} />;
}

/** A row of a list, behind its bullet or number. */
export function Bullet({ mark = '• ', children }: { mark?: string; children: ReactNode }) {
  return (
    <View style={styles.bullet}>
      <Paragraph noMargin bold primary>
        {mark}
      </Paragraph>
      <Paragraph noMargin style={styles.beside}>
        {children}
      </Paragraph>
    </View>
  );
}

export function UnorderedList({ children }: { children: ReactNode }) {
  return <View style={styles.list}>{children}</View>;
}

export function Footnote({ mark, children }: { mark: string; children: ReactNode }) {
  return (
    <AppText style={styles.footnote}>
      <AppText primary>{mark}</AppText> {children}
    </AppText>
  );
}

export function Divider({ dashed }: { dashed?: boolean }) {
  return <View style={[styles.divider, dashed && styles.dashed]} />;
}

const styles = StyleSheet.create({
  subheading: { marginTop: 24 },
  paragraph: { marginTop: 12 },
  list: { marginTop: 4 },
  bullet: { flexDirection: 'row', gap: 4, marginTop: 8 },
  beside: { flex: 1 },
  footnote: { marginTop: 8, fontSize: rem(1.3), lineHeight: rem(1.8), color: colors.gray },
  divider: { marginTop: 16, marginBottom: 4, borderTopWidth: 1, borderColor: colors.grayBorder },
  // Phones draw dashes only around a whole box.
  dashed: { borderWidth: 1, borderRadius: 1, borderStyle: 'dashed', borderColor: colors.primary },
});
