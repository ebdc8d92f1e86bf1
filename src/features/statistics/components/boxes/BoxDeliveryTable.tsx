import { observer } from 'mobx-react-lite';
import { Fragment, memo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Spinner } from '@/Components/screen/Spinner';
import { AppText } from '@/Components/text/AppText';
import { colors } from '@/helpers/colors';
import { useStore } from '@/stores/context';
import { barPercent, ETabs, shownValue } from '../../rules/deliveredRows';
import type { DayPlace } from '../../stores/BoxDeliveryChartScreenUiStore';
import { rowStyles } from '../rowStyles';

export const BoxDeliveryTable = observer(function BoxDeliveryTable() {
  const { boxDeliveryChartScreenUiStore: store } = useStore();
  const [expanded, setExpanded] = useState<number>();
  const expand = (day: DayPlace) => {
    setExpanded(day.index);
    void store.fetchBoxDeliveryStatisticsByDay(day);
  };

  return (
    <>
      <View style={styles.row}>
        <AppText style={[rowStyles.small, styles.date]}>Дата</AppText>
        <AppText style={rowStyles.small}>{store.activeTab === ETabs.boxes ? 'Доставлено на ПВЗ' : 'Принято на ПВЗ'}</AppText>
      </View>
      {store.boxDeliveryStatistics.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the server may name a day twice, and the rows never move
        <Fragment key={index}>
          <TouchableOpacity accessibilityRole="button" aria-expanded={index === expanded} onPress={() => expand({ index, date: row.date })}>
            <BoxDeliveryTableRow date={row.date} value={shownValue(row, store.activeTab)} largest={store.largestValue} />
          </TouchableOpacity>
          {index === expanded && <BoxDeliveryTableSubRow index={index} date={row.date} />}
        </Fragment>
      ))}
      <BoxDeliveryMinAndMaxShk largest={store.largestValue} />
    </>
  );
});

const BoxDeliveryTableSubRow = observer(function BoxDeliveryTableSubRow(day: DayPlace) {
  const { boxDeliveryChartScreenUiStore: store } = useStore();
  if (store.isLoadingSubRowStatistics)
    return (
      <View style={styles.waiting}>
        <Spinner size={24} />
      </View>
    );
  return store
    .hoursOf(day)
    .map((row) => (
      <BoxDeliveryTableRow key={row.date} isHour date={row.date} value={shownValue(row, store.activeTab)} largest={store.largestValue} />
    ));
});

type RowProps = { date: string; value: number; largest: number; isHour?: boolean };

const BoxDeliveryTableRow = memo(function BoxDeliveryTableRow({ date, value, largest, isHour }: RowProps) {
  return (
    <View style={[styles.row, isHour && styles.hour]}>
      <AppText selectable={false} style={[rowStyles.text, styles.date, isHour && styles.hourDate]}>
        {date}
      </AppText>
      <View style={styles.cell}>
        <AppText selectable={false} style={rowStyles.text}>{`${value} шт.`}</AppText>
        <View style={styles.track}>
          <View style={[styles.filled, { width: `${barPercent(value, largest)}%` }]}>
            <View style={styles.knob} />
          </View>
        </View>
      </View>
    </View>
  );
});

function BoxDeliveryMinAndMaxShk({ largest }: { largest: number }) {
  return (
    <View style={styles.scale}>
      <View style={styles.rule} />
      <View style={rowStyles.line}>
        <AppText style={rowStyles.small}>0 шт.</AppText>
        <AppText style={[rowStyles.small, rowStyles.atRight]}>{`${largest} шт.`}</AppText>
      </View>
    </View>
  );
}

const SIDE = 16;
const DATE_WIDTH = 128;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SIDE,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.grayBorder,
  },
  hour: { backgroundColor: colors.alabaster },
  date: { width: DATE_WIDTH },
  hourDate: { paddingLeft: 12, color: colors.gray },
  cell: { flex: 1, gap: 6 },
  track: { height: 3, backgroundColor: colors.gallery },
  filled: { height: 3, backgroundColor: colors.primary },
  knob: { position: 'absolute', top: -3, right: -4, width: 9, height: 9, borderRadius: 5, backgroundColor: colors.primary },
  waiting: { alignItems: 'center', padding: 12 },
  scale: { gap: 4, margin: SIDE, marginLeft: SIDE + DATE_WIDTH },
  rule: { height: 6, borderWidth: 1, borderTopWidth: 0, borderColor: colors.grayMute },
});
