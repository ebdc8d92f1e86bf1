import Slider from '@react-native-community/slider';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { AppText } from '../text/AppText';

export interface AppSliderProps<Value> {
  /** The position. */
  value: number;
  minimumValue: number;
  maximumValue: number;
  step: number;
  /** One for each position, from the lowest. */
  labels?: readonly { label: string; value: Value }[];
  /** Gives the value of the label that is marked; without it that is the position itself. */
  formattedValue?: (position: number) => Value;
  onChange: (position: number) => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  labelsStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

export function AppSlider<Value>({
  labels = [],
  formattedValue,
  onChange,
  style,
  labelsStyle,
  labelStyle,
  ...slider
}: AppSliderProps<Value>) {
  const scale = useWindowDimensions().width / 320;
  const marked = formattedValue ? formattedValue(slider.value) : slider.value;

  return (
    <View style={style}>
      {/* The ends of the track lie over the middles of the outer labels. */}
      <View style={{ paddingHorizontal: `${labels.length > 1 ? 50 / labels.length : 10}%` }}>
        <Slider
          {...slider}
          aria-valuemin={slider.minimumValue}
          aria-valuemax={slider.maximumValue}
          aria-valuenow={slider.value}
          aria-valuetext={labels.find(({ value }) => value === marked)?.label}
          onValueChange={onChange}
          thumbTintColor={colors.primary}
          minimumTrackTintColor={colors.primary}
          maximumTrackTintColor={colors.grayLight}
          style={styles.slider}
        />
      </View>
      {labels.length > 0 && (
        <View style={[styles.labels, labelsStyle]}>
          {labels.map(({ label, value }, index) => (
            <TouchableOpacity
              key={label}
              accessibilityRole="radio"
              aria-checked={value === marked}
              onPress={() => onChange(slider.minimumValue + index * slider.step)}
              style={styles.share}
            >
              <AppText
                selectable={false}
                bold={value === marked}
                primary={value === marked}
                style={[styles.label, { fontSize: 12 * scale, lineHeight: 16 * scale }, labelStyle]}
              >
                {label}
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
