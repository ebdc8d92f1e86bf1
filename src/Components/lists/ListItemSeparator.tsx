import { StyleSheet, View } from 'react-native';
import { colors } from '@/helpers/colors';

export function ListItemSeparator() {
  return <View style={styles.line} />;
}

const styles = StyleSheet.create({ line: { width: '100%', height: 1, backgroundColor: colors.grayLighter } });
