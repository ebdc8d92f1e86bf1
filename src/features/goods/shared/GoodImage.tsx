import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { globalsStyles, rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { isStated } from './GoodsItemDetails';
import { GoodsPhotos } from './GoodsPhotos';
import { NoReturnIndicator } from './NoReturnIndicator';

export interface GoodImageProps {
  vendorCode?: number;
  picsCnt?: number;
  /** The product's name. */
  text?: string;
  brand?: string;
  color?: string;
  size?: string;
  price?: number | string;
  currency?: string;
  noReturn?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Drawn under the photo. */
  children?: ReactNode;
}

export function GoodImage({
  vendorCode,
  picsCnt,
  text,
  brand,
  color,
  size,
  price,
  currency = '',
  noReturn,
  style,
  children,
}: GoodImageProps) {
  return (
    <View style={[styles.block, style]}>
      {vendorCode === 0 ? (
        <View style={[styles.missing, globalsStyles.centered]}>
          <AppText bold style={styles.line}>
            Фото товара отсутствует
          </AppText>
        </View>
      ) : (
        <GoodsPhotos vendorCode={vendorCode} picsCnt={picsCnt} imgWrapperStyle={styles.photo} />
      )}
      {children}
      <AppText style={styles.line}>{text}</AppText>
      <AppText bold style={styles.line}>
        {brand}
      </AppText>
      <NoReturnIndicator noReturn={noReturn} />
      {!!color && <AppText style={styles.line}>Цвет {color}</AppText>}
      {isStated(size) && <AppText style={styles.line}>Размер {size}</AppText>}
      {!!price && <AppText style={styles.line}>{`Цена ${price} ${currency}`}</AppText>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', alignItems: 'center', gap: 4 },
  photo: { width: '90%', maxWidth: 420, height: 'auto', aspectRatio: 1, marginBottom: 8 },
  missing: { width: '90%', minHeight: 200, marginBottom: 8, borderWidth: 1, borderColor: colors.grayLight, borderRadius: 8 },
  line: { fontSize: rem(1.4), color: colors.black, textAlign: 'center' },
});
