import { StyleSheet, View } from 'react-native';
import { colors } from '@/helpers/colors';
import { visibleDots } from './courierRules';

export function SwiperDots({ data, page }: { data: readonly unknown[]; page: number }) {
  const dots = visibleDots(data.length, page);
  if (!dots.length) return null;
  return (
    <View accessible role="img" accessibilityLabel={`Фото ${page + 1} из ${data.length}`} style={styles.dots}>
      {dots.map(({ index, small }) => (
        <View key={index} style={[styles.dot, small && styles.small, index === page && styles.current]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginTop: 12 },
  dot: { width: 10, height: 10, borderRadius: 5, borderWidth: 1, borderColor: colors.grayLight, backgroundColor: colors.primaryMute },
  small: { width: 5, height: 5 },
  current: { borderColor: colors.primary, backgroundColor: colors.primary },
});
