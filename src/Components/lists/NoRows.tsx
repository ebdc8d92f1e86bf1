import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../buttons/AppButton';
import { IconEmptySearch } from '../icons';
import { EmptyList } from './EmptyList';

interface NoRowsProps {
  loading?: boolean;
  /** The `hasFailed` of the list's `Latest` or `Paging`. */
  failed: boolean;
  onRetry(): unknown;
  /** What stands there when the server has said that there is nothing. */
  children?: ReactNode;
}

/** Stands in place of a list's rows, so that neither a running nor a failed load looks like "nothing there". */
export function NoRows({ loading, failed, onRetry, children }: NoRowsProps) {
  if (loading) return null;
  if (!failed) return children;
  return (
    <View style={styles.block}>
      <EmptyList source={IconEmptySearch} text="Не удалось загрузить данные" style={styles.notice} />
      <AppButton type="secondary" size="full" title="Повторить" onPress={() => void onRetry()} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { padding: 16 }, notice: { paddingBottom: 16 } });
