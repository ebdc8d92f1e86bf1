import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/helpers/colors';
import { AppText } from '../text/AppText';
import { rem } from '../theme';

/** The label of a checkbox or a switch: it takes the rest of the row and wraps. */
export function ChoiceLabel({ children }: { children?: ReactNode }) {
  if (!children) return null;
  return (
    <View style={styles.rest}>
      {typeof children === 'string' ? (
        <AppText selectable={false} style={styles.text}>
          {children}
        </AppText>
      ) : (
        children
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rest: { flexGrow: 1, flexShrink: 1 },
  text: { fontSize: rem(1.5), color: colors.black },
});
