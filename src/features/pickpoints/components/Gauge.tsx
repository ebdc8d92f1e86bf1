import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { colors as palette } from '@/helpers/colors';
import { type GaugeRange, gaugeReading } from './gaugeReading';

type Props = { value: number; maxValue: number; colors: readonly GaugeRange[]; marginHorizontal?: number; style?: StyleProp<ViewStyle> };

export function Gauge({ value, maxValue, colors, marginHorizontal, style }: Props) {
  const { percent, filled, color, isLabelInside } = gaugeReading(value, maxValue, colors);
  const label = (
    <AppText bold numberOfLines={1} allowFontScaling={false} style={[styles.label, { color: isLabelInside ? palette.white : color }]}>
      {`${percent}%`}
    </AppText>
  );

  return (
    <View style={[styles.gauge, { marginHorizontal }, style]}>
      <AppText bold style={styles.caption}>{`${value}/${maxValue}`}</AppText>
      <View style={styles.bar}>
        <View style={[styles.fill, { width: `${filled}%`, backgroundColor: color }]}>{isLabelInside && label}</View>
        {!isLabelInside && label}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { height: 56, justifyContent: 'space-between' },
  caption: { textAlign: 'center', color: palette.black },
  bar: { height: 32, flexDirection: 'row', borderRadius: 16, overflow: 'hidden', backgroundColor: palette.gallery },
  fill: { flexDirection: 'row', justifyContent: 'flex-end' },
  label: { alignSelf: 'center', flexShrink: 0, marginHorizontal: 6, fontSize: 12 },
});
