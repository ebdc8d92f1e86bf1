import { Pressable, StyleSheet, View } from 'react-native';
import { CheckboxCheckedIcon, CheckboxUncheckedIcon } from '@/Components/inputs/checkboxIcons';
import { AppText } from '@/Components/text/AppText';
import { globalsStyles, rem } from '@/Components/theme';
import { GoodsPhotos } from '@/features/goods/shared/GoodsPhotos';
import { colors } from '@/helpers/colors';
import type { Goods } from '@/stores/goods/Goods';

export function ItemForValidate({ index, isFirst, onPress }: { index: number; isFirst: boolean; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={[styles.row, !isFirst && styles.divider]}>
      <View style={[styles.tile, styles.blank, globalsStyles.centered]}>
        <AppText bold selectable={false} style={styles.text}>
          {String(index + 1)}
        </AppText>
      </View>
      <AppText selectable={false} style={[styles.fill, styles.text]}>
        Сканируйте товар
      </AppText>
      <CheckboxUncheckedIcon size={24} />
    </Pressable>
  );
}

export function ItemValidated({ item: { vendorCode, info }, isFirst }: { item: Goods; isFirst: boolean }) {
  return (
    <View style={[styles.row, !isFirst && styles.divider]}>
      <GoodsPhotos disableTouch vendorCode={vendorCode} picsCnt={info?.picsCnt} adult={info?.adult} imgWrapperStyle={styles.tile} />
      <View style={styles.fill}>
        <AppText bold style={styles.text}>
          {info?.brand}
        </AppText>
        <AppText numberOfLines={2} style={styles.text}>
          {info?.name}
        </AppText>
      </View>
      <CheckboxCheckedIcon size={24} color={colors.success} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  divider: { borderTopWidth: 1, borderTopColor: colors.grayBorder },
  tile: { width: 52, height: 52 },
  blank: { borderRadius: 8, backgroundColor: colors.grayBackground },
  fill: { flex: 1 },
  text: { fontSize: rem(1.5), color: colors.black },
});
