import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Description } from '../text/Description';
import { Header } from '../text/Header';

export interface StatisticItemProps {
  header?: ReactNode;
  description?: string;
  children?: ReactNode;
}

export function StatisticItem({ header, description, children }: StatisticItemProps) {
  return (
    <>
      {/* An empty heading keeps its line. */}
      {typeof header === 'string' ? <Header style={[styles.sides, styles.header]}>{header || '\u00a0'}</Header> : header}
      <Description noMargin style={[styles.sides, header === undefined && styles.first]}>
        {description}
      </Description>
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  sides: { marginHorizontal: 16 },
  first: { marginTop: 16 },
  header: { marginTop: 16, marginBottom: 8 },
});
