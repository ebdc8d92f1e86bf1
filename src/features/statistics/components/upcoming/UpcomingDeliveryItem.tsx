import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarWithZSymbolIcon, ClockIcon } from '@/Components/icons';
import { AppText } from '@/Components/text/AppText';
import { colors } from '@/helpers/colors';
import { getDate } from '@/helpers/dates';
import type { Delivery } from '../../rules/dayCards';
import { rowStyles } from '../rowStyles';

export const UpcomingDeliveryItem = memo(function UpcomingDeliveryItem({ delivery, number }: { delivery: Delivery; number: number }) {
  const isUnloaded = !!delivery.unloadDate;
  const { seconds } = delivery.unloadDate ?? delivery.predictedUnloadDt;
  return (
    <View style={rowStyles.row}>
      <View style={rowStyles.line}>
        {isUnloaded ? <CarWithZSymbolIcon color={colors.success} /> : <ClockIcon />}
        <AppText bold style={rowStyles.text}>
          {number}
        </AppText>
        <AppText success={isUnloaded} style={[rowStyles.text, rowStyles.atRight]}>
          {getDate(seconds * 1000, isUnloaded)}
        </AppText>
      </View>
      <View style={[styles.box, rowStyles.atRight]}>
        <View style={styles.column}>
          <AppText style={rowStyles.small}>Коробок</AppText>
          <AppText bold style={rowStyles.text}>
            {delivery.tares?.length}
          </AppText>
        </View>
        <View style={styles.column}>
          <AppText style={rowStyles.small}>ШК</AppText>
          <AppText bold style={rowStyles.text}>{`≈${delivery.roundGoodsCount ?? 0}`}</AppText>
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { flexDirection: 'row', padding: 8, borderRadius: 8, backgroundColor: colors.grayBackground },
  column: { minWidth: 76, alignItems: 'center', gap: 2 },
});
