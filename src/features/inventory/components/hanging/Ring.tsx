import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { globalsStyles } from '@/Components/theme';
import { colors } from '@/helpers/colors';

export interface RingProps {
  firstValue?: number;
  secondValue?: number;
  thirdValue?: number;
  fourthValue?: number;
  borderColor: string;
}

/** Takes the press, so that the row around it does not. */
const swallow = () => {};

export function Ring({ firstValue = 0, secondValue = 0, thirdValue = 0, fourthValue = 0, borderColor }: RingProps) {
  const first = <Count value={firstValue} color={colors.success} />;
  const second = <Count value={secondValue} color={colors.danger} />;
  const third = <Count value={thirdValue} color={colors.yellow} />;
  const line = <View style={styles.line} />;
  const upright = <View style={styles.upright} />;

  return (
    <TouchableOpacity
      testID="ring"
      accessible={false}
      onPress={swallow}
      style={[styles.ring, globalsStyles.centered, { borderColor: borderColor === 'yellow' ? colors.yellow : borderColor }]}
    >
      {thirdValue && fourthValue ? (
        <>
          <View style={styles.pair}>
            {first}
            {upright}
            {second}
          </View>
          {line}
          <View style={styles.pair}>
            {third}
            {upright}
            <Count value={fourthValue} color={colors.blue} />
          </View>
        </>
      ) : (
        <>
          {first}
          {line}
          {second}
          {!!thirdValue && line}
          {!!thirdValue && third}
        </>
      )}
    </TouchableOpacity>
  );
}

function Count({ value, color }: { value: number; color: string }) {
  return (
    <AppText bold selectable={false} allowFontScaling={false} style={[styles.count, { color: value ? color : colors.gray }]}>
      {String(value ?? 0)}
    </AppText>
  );
}

const styles = StyleSheet.create({
  ring: { width: 48, height: 48, borderWidth: 2, borderRadius: 24 },
  // Not in rem: three lines must fit a circle of a fixed size.
  count: { minWidth: 15, fontSize: 10, lineHeight: 12, textAlign: 'center' },
  pair: { flexDirection: 'row' },
  line: { width: 26, height: 1, backgroundColor: colors.grayLight },
  upright: { width: 1, backgroundColor: colors.grayLight },
});
