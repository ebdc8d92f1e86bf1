import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { PackageRecord } from '@/api/requests/goods.types';
import { AppText } from '@/Components/text/AppText';
import { cardStyles } from '@/features/goods/shared/cardStyles';
import { GoodsPhotos } from '@/features/goods/shared/GoodsPhotos';
import { NoReturnIndicator } from '@/features/goods/shared/NoReturnIndicator';
import { Chip } from '@/features/goods/shared/StatusChip';
import { colors } from '@/helpers/colors';

export interface PackageItemProps {
  packageItem: PackageRecord;
  count: number;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

export function PackageItem({ packageItem: { goodsName, nmId, price }, count, style, contentStyle }: PackageItemProps) {
  return (
    <View style={[cardStyles.row, style]}>
      <GoodsPhotos disableTouch vendorCode={nmId} picsCnt={1} borderColor={colors.danger} />
      <View style={[cardStyles.column, contentStyle]}>
        <View style={cardStyles.line}>
          <AppText style={cardStyles.brand}>{goodsName}</AppText>
          <Chip text="Не оплачен" color={colors.danger} />
        </View>
        <View style={cardStyles.line}>
          <AppText style={cardStyles.price}>{`${(price * count) / 100} ₽`}</AppText>
          <AppText style={cardStyles.price}>{`${count} шт.`}</AppText>
        </View>
        <NoReturnIndicator noReturn />
      </View>
    </View>
  );
}
