import { type RefreshControlProps, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Spinner } from '../screen/Spinner';
import { AppText } from '../text/AppText';
import { globalsStyles, rem } from '../theme';

/** A browser reports no pull. The list hands itself over as children and keeps its own style. */
export function AppRefreshControl({ refreshing, onRefresh, children }: RefreshControlProps) {
  return (
    <View style={styles.area}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Обновить"
        disabled={refreshing}
        onPress={() => onRefresh?.()}
        style={[styles.button, globalsStyles.centered]}
      >
        {refreshing ? (
          <Spinner size={18} />
        ) : (
          <AppText primary selectable={false} style={styles.title}>
            Обновить
          </AppText>
        )}
      </TouchableOpacity>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1 },
  button: { alignSelf: 'center', height: 36, minWidth: 120 },
  title: { fontSize: rem(1.2), fontWeight: '600' },
});
