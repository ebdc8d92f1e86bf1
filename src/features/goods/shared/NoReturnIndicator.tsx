import { StyleSheet } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';

export function NoReturnIndicator({ noReturn }: { noReturn?: boolean }) {
  return (
    <AppText danger={noReturn} success={!noReturn} selectable={false} style={styles.text}>
      {noReturn ? 'Невозвратный товар' : 'Возвратный товар'}
    </AppText>
  );
}

const styles = StyleSheet.create({ text: { fontSize: rem(1.2), fontStyle: 'italic' } });
