import { Image, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { IconRatingStar } from '@/Components/icons';
import { AppText } from '@/Components/text/AppText';
import { ratingColor } from './ratingColor';

/** `style` reaches the number only: the star keeps the colour of the rating. */
export function RatingBadge({ rate, style }: { rate?: number | null; style?: StyleProp<TextStyle> }) {
  const color = ratingColor(rate);
  return (
    <View style={styles.badge}>
      <AppText bold adjustsFontSizeToFit allowFontScaling={false} numberOfLines={1} selectable={false} style={[{ color }, style]}>
        {rate?.toString()}
      </AppText>
      <Image source={IconRatingStar} tintColor={color} style={styles.star} />
    </View>
  );
}

const styles = StyleSheet.create({ badge: { flexDirection: 'row', alignItems: 'center', gap: 4 }, star: { width: 16, height: 16 } });
