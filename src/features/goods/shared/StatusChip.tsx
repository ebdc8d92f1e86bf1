import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { type GoodsStatus, mapGoodStatus, mapGoodStatusColor } from '@/stores/enums';

/** A thin frame around a text of the same colour. */
export function Chip({ text, color }: { text?: string; color: string }) {
  return (
    <View testID="chip" style={[styles.chip, { borderColor: color }]}>
      <AppText selectable={false} style={[styles.text, { color }]}>
        {text}
      </AppText>
    </View>
  );
}

/** A status that has no text still draws its frame. */
export function StatusChip({ status }: { status?: GoodsStatus | '' }) {
  return status ? <Chip text={mapGoodStatus[status]} color={colors[mapGoodStatusColor[status] ?? 'success']} /> : null;
}

const styles = StyleSheet.create({
  chip: { minHeight: 20, justifyContent: 'center', paddingHorizontal: 6, borderWidth: 1, borderRadius: 6 },
  text: { fontSize: rem(1.1), fontWeight: '500' },
});
