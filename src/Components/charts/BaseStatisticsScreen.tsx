import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/helpers/colors';
import { NoRows } from '../lists/NoRows';
import { Spinner } from '../screen/Spinner';
import { AppText } from '../text/AppText';
import { rem, viewCentered } from '../theme';

export interface BaseStatisticsScreenProps {
  loading?: boolean;
  hasData?: boolean;
  /** Completes "Нет данных". */
  notFoundText?: string;
  /** After a failed load the offer to repeat it stands in place of the content. */
  failed?: boolean;
  onRetry?: () => unknown;
  scrollable?: boolean;
  children?: ReactNode;
}

export function BaseStatisticsScreen({ loading, hasData, notFoundText, failed, onRetry, scrollable, children }: BaseStatisticsScreenProps) {
  const Content = scrollable ? ScrollView : View;
  if (failed && onRetry) return <NoRows failed onRetry={onRetry} />;
  return (
    <View style={styles.frame}>
      {loading && <Spinner absolute style={styles.spinner} />}
      {!hasData && !loading && <NoData text={notFoundText} />}
      {hasData && <Content style={styles.frame}>{children}</Content>}
    </View>
  );
}

export function NoData({ text }: { text?: string }) {
  return (
    <View style={viewCentered}>
      <AppText bold style={styles.message}>
        Нет данных
      </AppText>
      <AppText bold style={[styles.message, styles.secondLine]}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: colors.white },
  spinner: { justifyContent: 'flex-start', paddingTop: 48, backgroundColor: 'transparent', pointerEvents: 'none' },
  message: { fontSize: rem(2.2), color: colors.gray, textAlign: 'center' },
  secondLine: { marginTop: 4, fontSize: rem(1.8) },
});
