import { Pressable, StyleSheet } from 'react-native';
import type { CourierProduct } from '@/api/requests/goods.types';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { GoodsIdForUser } from '@/features/goods/shared/GoodsIdForUser';
import { GoodsPhotos } from '@/features/goods/shared/GoodsPhotos';
import { colors } from '@/helpers/colors';
import { NOT_GIVEN, nameText, priceText } from './courierRules';
import { IconLine } from './IconLine';
import { PaintBucketIcon, RulerIcon } from './icons';

type Props = { index: number; item: CourierProduct; openInfoModal: (item: CourierProduct) => void };

export function GoodsItem({ index, item, openInfoModal }: Props) {
  const { info } = item;
  const open = () => openInfoModal(item);
  return (
    // Only the text is the button for a screen reader: the thumbnail is one of its own.
    <Pressable accessible={false} tabIndex={-1} onPress={open} style={[styles.item, index > 0 && styles.separated]}>
      <GoodsPhotos vendorCode={info?.nm_id} picsCnt={info?.pics_cnt} imgWrapperStyle={styles.photo} />
      <Pressable accessibilityRole="button" onPress={open} style={styles.facts}>
        <GoodsIdForUser fontSize={16} numberOfLines={1} ellipsizeMode="tail" selectable={false}>
          {item.shk_code}
        </GoodsIdForUser>
        <AppText bold primary selectable={false} style={styles.text}>
          {priceText(item)}
        </AppText>
        <AppText bold selectable={false} style={styles.text}>
          {info?.brand}
        </AppText>
        <AppText numberOfLines={3} selectable={false} style={styles.text}>
          {nameText(item)}
        </AppText>
        <IconLine icon={<RulerIcon />} text={info?.size || NOT_GIVEN} />
        <IconLine icon={<PaintBucketIcon />} text={info?.color || NOT_GIVEN} />
      </Pressable>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'flex-start', paddingLeft: 16 },
  separated: { borderTopWidth: 1, borderTopColor: colors.grayBorder },
  photo: { marginVertical: 16 },
  facts: { flex: 1, alignSelf: 'stretch', gap: 4, padding: 16 },
  text: { fontSize: rem(1.5), color: colors.black },
});
