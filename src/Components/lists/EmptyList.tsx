import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { AppText } from '../text/AppText';
import { globalsStyles, rem } from '../theme';

export interface EmptyListProps {
  source?: ImageSourcePropType;
  text?: string;
  subText?: string;
  style?: StyleProp<ViewStyle>;
}

export function EmptyList({ source, text, subText, style }: EmptyListProps) {
  return (
    <View style={[styles.column, globalsStyles.centered, style]}>
      {source !== undefined && <Image source={source} resizeMode="contain" style={styles.picture} />}
      <AppText style={[styles.line, styles.text]}>{text}</AppText>
      <AppText style={styles.line}>{subText}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, gap: 8, padding: 24 },
  picture: { width: 120, height: 120, marginBottom: 8 },
  line: { fontSize: rem(1.4), color: colors.gray, textAlign: 'center' },
  text: { fontSize: rem(1.8), fontWeight: '500' },
});
