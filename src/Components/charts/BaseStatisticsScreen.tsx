import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/helpers/colors';
import { Spinner } from '../screen/Spinner';
import { AppText } from '../text/AppText';
import { rem, viewCentered } from '../theme';

export interface BaseStatisticsScreenProps {
  loading?: boolean;
  hasData?: boolean;
  /** Completes "Нет данных". */
  notFoundText?: string;
  scrollable?: boolean;
  children?: ReactNode;
}

export function BaseStatisticsScreen({ loading, hasData, notFoundText, scrollable, children }: BaseStatisticsScreenProps) {
  const Content = scrollable ? ScrollView : View;
  return (
    <View style={styles.frame}>
      {loading && <Spinner absolute style={styles.spinner} />}
      {!hasData && !loading && (
        <View style={viewCentered}>
          <AppText bold style={styles.message}>
            Нет данных
          </AppText>
          <AppText bold style={[styles.message, styles.secondLine]}>
            {notFoundText}
          </AppText>
        </View>
      )}
      {hasData && <Content style={styles.frame}>{children}</Content>}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: colors.white },
  spinner: { justifyContent: 'flex-start', paddingTop: 48, backgroundColor: 'transparent', pointerEvents: 'none' },
  message: { fontSize: rem(2.2), color: colors.gray, textAlign: 'center' },
  secondLine: { marginTop: 4, fontSize: rem(1.8) },
});
