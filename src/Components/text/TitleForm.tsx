import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Header } from './Header';

/** The heading of a form's section. `first` stands at the top of its screen. */
export function TitleForm({ children, first }: { children: ReactNode; first?: boolean }) {
  return <Header style={!first && styles.apart}>{children}</Header>;
}

const styles = StyleSheet.create({ apart: { marginTop: 32 } });
