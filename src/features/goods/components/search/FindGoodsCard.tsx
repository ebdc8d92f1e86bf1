import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { IconNoReturn, IconReturn } from '@/Components/icons';
import { Dots } from '@/Components/tabs/Dots';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { cardStyles } from '../../shared/cardStyles';
import { GoodsIdForUser } from '../../shared/GoodsIdForUser';
import { GoodsPhotos } from '../../shared/GoodsPhotos';
import { StatusChip } from '../../shared/StatusChip';
import type { FlatGoods } from './foundGoods';

const RETURNABLE = { text: 'Возвратный', color: colors.success, icon: IconReturn };
const NOT_RETURNABLE = { text: 'Невозвратный', color: '#FF0000', icon: IconNoReturn };

export function FindGoodsCard({ onPress, ...goods }: FlatGoods & { onPress: () => void }) {
  const { text, color, icon } = goods.noReturn ? NOT_RETURNABLE : RETURNABLE;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={onPress} style={cardStyles.row}>
      <GoodsPhotos disableTouch vendorCode={goods.vendorCode} picsCnt={goods.picsCnt} />
      <View style={cardStyles.column}>
        <View style={cardStyles.line}>
          <GoodsIdForUser numberOfLines={1} selectable={false} style={cardStyles.code}>
            {goods.shkCode}
          </GoodsIdForUser>
          <StatusChip status={goods.status} />
        </View>
        <View style={styles.priceLine}>
          <AppText selectable={false} style={cardStyles.price}>
            {[goods.price, goods.currency].join(' ')}
          </AppText>
          <Dots curtainStyle={styles.curtain} />
          <AppText selectable={false} style={[styles.returnability, { color }]}>
            {text}
          </AppText>
          <Image source={icon} style={styles.icon} />
        </View>
        <AppText selectable={false} style={cardStyles.brand}>
          {goods.brand}
        </AppText>
        <AppText selectable={false} style={cardStyles.name}>
          {goods.name}
        </AppText>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  priceLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  curtain: { backgroundColor: colors.white },
  returnability: { fontSize: rem(1.2) },
  icon: { width: 16, height: 16, marginLeft: 4 },
});
