import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { GoodsPhotos } from '@/features/goods/shared/GoodsPhotos';
import { colors } from '@/helpers/colors';
import type { Goods } from '@/stores/goods/Goods';

export const RepkgGoodsCard = observer(function RepkgGoodsCard({ goods }: { goods: Goods | null }) {
  if (!goods) return null;
  return (
    <View style={styles.card}>
      <GoodsPhotos disableTouch vendorCode={goods.vendorCode} imgWrapperStyle={styles.photo} />
      <View style={styles.codes}>
        <AppText bold style={styles.code}>{`ШК: ${goods.scannedCode}`}</AppText>
        <AppText style={styles.code}>{`Баркод: ${goods.barcode ?? ''}`}</AppText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  photo: { width: 80, height: 96 },
  codes: { flex: 1, gap: 4 },
  code: { fontSize: rem(1.5), color: colors.black },
});
