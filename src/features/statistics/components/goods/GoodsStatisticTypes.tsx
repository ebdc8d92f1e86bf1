import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FitText } from '@/Components/text/FitText';
import { globalsStyles, rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { FILTER_STATUS } from '@/stores/enums';
import type { GoodsStatistic } from '../../stores/GoodsStatistic';

const MEASURES = [
  { name: 'Выдача', status: FILTER_STATUS.GOODS_RECIEVED, inMoney: false },
  { name: 'Выдача', status: FILTER_STATUS.GOODS_RECIEVED, inMoney: true },
  { name: 'Возвраты', status: FILTER_STATUS.GOODS_RETURNED, inMoney: false },
  { name: 'Возвраты', status: FILTER_STATUS.GOODS_RETURNED, inMoney: true },
];

export const GoodsStatisticTypes = observer(function GoodsStatisticTypes({ chart }: { chart: GoodsStatistic }) {
  return (
    <View style={styles.row}>
      {MEASURES.map(({ name, status, inMoney }) => (
        <GoodsStatisticBtn
          key={`${status} ${inMoney}`}
          text={`${name}, ${inMoney ? chart.currency : 'шт'}`}
          isChosen={status === chart.status && inMoney === chart.inMoney}
          onPress={() => chart.setMeasure({ status, inMoney })}
        />
      ))}
    </View>
  );
});

function GoodsStatisticBtn({ text, isChosen, onPress }: { text: string; isChosen: boolean; onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ selected: isChosen }}
      aria-pressed={isChosen}
      onPress={onPress}
      style={[styles.button, globalsStyles.centered, isChosen && styles.chosen]}
    >
      <FitText white={isChosen} selectable={false} numberOfLines={1} style={styles.text}>
        {text}
      </FitText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, marginHorizontal: 16 },
  button: { flexGrow: 1, flexShrink: 1, minHeight: 36, paddingHorizontal: 4, borderWidth: 1, borderRadius: 8, borderColor: colors.primary },
  chosen: { backgroundColor: colors.primary },
  text: { fontSize: rem(1.1), color: colors.primary },
});
