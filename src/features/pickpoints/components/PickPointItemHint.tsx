import { Fragment } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { colors } from '@/helpers/colors';
import { RatingBadge } from '../shared/RatingBadge';
import type { PickPointListItem } from '../stores/listItems';
import { getPickPointViewData } from './getPickPointViewData';

export function PickPointItemHint({ item }: { item: PickPointListItem }) {
  const entries = getPickPointViewData(item);
  const isRated = Boolean(item.rate);
  if (!isRated && entries.length === 0) return null;

  return (
    <View style={styles.line}>
      {isRated && <RatingBadge rate={item.rate} />}
      {entries.map(({ text, icon }, index) => (
        <Fragment key={text}>
          {(isRated || index > 0) && <View style={styles.dot} />}
          <Image source={icon} accessibilityLabel={text} style={styles.icon} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.grayLight },
  icon: { width: 18, height: 18 },
});
