import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { IconMinus, IconPlus } from '@/Components/icons';
import { AppText } from '@/Components/text/AppText';
import { globalsStyles } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { hitSlop } from '@/platform/hitSlop';

const MAX_COUNT = 10;

interface PlusMinusInputProps {
  containerStyle?: StyleProp<ViewStyle>;
  width: number;
  height: number;
  value: number;
  setValue: (count: number) => void;
}

export function PlusMinusInput({ containerStyle, width, height, value, setValue }: PlusMinusInputProps) {
  const step = (label: string, icon: ImageSourcePropType, next: number) => {
    const disabled = next < 0 || next > MAX_COUNT;
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label}
        disabled={disabled}
        {...hitSlop(10)}
        onPress={() => setValue(next)}
        style={[globalsStyles.centered, { width: height, backgroundColor: disabled ? colors.disabled : colors.primary }]}
      >
        <Image source={icon} tintColor={disabled ? colors.grayMute : colors.white} style={styles.icon} />
      </TouchableOpacity>
    );
  };

  return (
    <View style={[styles.stepper, { width, height }, containerStyle]}>
      {step('Меньше', IconMinus, value - 1)}
      <AppText bold selectable={false} accessibilityLiveRegion="polite" style={styles.value}>
        {String(value)}
      </AppText>
      {step('Больше', IconPlus, value + 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', borderRadius: 10, overflow: 'hidden', backgroundColor: colors.grayBackground },
  value: { flex: 1, alignSelf: 'center', fontSize: 20, color: colors.black, textAlign: 'center' },
  icon: { width: 22, height: 22 },
});
