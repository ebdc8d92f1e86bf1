import Slider from '@react-native-community/slider';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { AppText } from '../text/AppText';

export interface ChartSliderProps<Value> {
  labels: readonly { label: string; value: Value }[];
  value: Value;
  onChange: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
  labelsStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

export function ChartSlider<Value>({ labels, value, onChange, style, labelsStyle, labelStyle }: ChartSliderProps<Value>) {
  const scale = useWindowDimensions().width / 320;
  const position = labels.findIndex((item) => item.value === value);
  const slide = (index: number) => {
    const item = labels[index];
    if (item) onChange(item.value);
  };

  return (
    <View style={style}>
      {/* The ends of the track lie over the middles of the outer labels. */}
      <View style={{ paddingHorizontal: `${labels.length > 1 ? 50 / labels.length : 10}%` }}>
        <Slider
          accessibilityLabel="Период"
          minimumValue={0}
          maximumValue={Math.max(labels.length - 1, 0)}
          step={1}
          value={Math.max(position, 0)}
          onValueChange={slide}
          thumbTintColor={colors.primary}
          minimumTrackTintColor={colors.primary}
          maximumTrackTintColor={colors.grayLight}
          style={styles.slider}
        />
      </View>
      {labels.length > 0 && (
        <View style={[styles.labels, labelsStyle]}>
          {labels.map((item, index) => (
            <TouchableOpacity
              key={item.label}
              accessibilityRole="radio"
              aria-checked={index === position}
              onPress={() => onChange(item.value)}
              style={styles.share}
            >
              <AppText
                selectable={false}
                bold={index === position}
                primary={index === position}
                style={[styles.label, { fontSize: 12 * scale, lineHeight: 16 * scale }, labelStyle]}
              >
                {item.label}
              </AppText>
            </TouchableOpacity>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: 40, marginHorizontal: -12 },
  labels: { flexDirection: 'row' },
  share: { flex: 1, paddingVertical: 8 },
  label: { color: colors.gray, textAlign: 'center' },
});
