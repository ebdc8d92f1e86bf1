import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import type { CourierCell } from '../../stores/courierCells';
import { CellBadge } from './CellBadge';
import { totalText } from './courierRules';
import { IconLine } from './IconLine';
import { CartIcon, PriceIcon } from './icons';

export const CellRow = observer(function CellRow({ cell, record }: { cell: number; record: CourierCell }) {
  const collected = record.isCellDeliveryReady;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => navigate(Screens.giveGoodsCourierCellList, { cell })} style={styles.row}>
      <CellBadge cell={cell} size={60} background={colors.primaryMute} />
      <View style={styles.facts}>
        <IconLine icon={<CartIcon />} text={String(record.goods.length)} />
        <IconLine icon={<PriceIcon />} text={totalText(record)} />
      </View>
      <AppText bold primary={!collected} success={collected} selectable={false} style={styles.status}>
        {collected ? 'СОБРАНО' : 'СОБРАТЬ'}
      </AppText>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, borderBottomWidth: 1, borderBottomColor: colors.grayBorder },
  facts: { flex: 1, gap: 6 },
  status: { fontSize: rem(1.5) },
});
