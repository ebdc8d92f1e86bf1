import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/helpers/colors';

export const StatisticScreen = ({ children }: { children: ReactNode }) => <View style={styles.frame}>{children}</View>;

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: colors.white } });
