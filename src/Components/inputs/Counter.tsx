import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/helpers/colors';
import { AppText } from '../text/AppText';
import { rem } from '../theme';

export function Counter({ children }: { children?: ReactNode }) {
  const items = Children.toArray(children).filter(isValidElement);
  return (
    <View style={styles.row}>
      {items.map((item, place) => (
        <Fragment key={item.key}>
          {place > 0 && (
            <AppText selectable={false} style={styles.slash}>
              /
            </AppText>
          )}
          {item}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  slash: { fontSize: rem(1.2), color: colors.grayLighter },
});
