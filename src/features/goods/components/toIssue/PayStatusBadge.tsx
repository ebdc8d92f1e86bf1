import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconEllipsis, IconSmallCheck, IconSmallCross } from '@/Components/icons';
import { Badge, type BadgeStatus } from '@/Components/text/Badge';
import { GoodsPayStatus } from '@/stores/enums';

const LOOKS: Partial<Record<GoodsPayStatus, { status: BadgeStatus; icon: ImageSourcePropType }>> = {
  [GoodsPayStatus.OK]: { status: 'success', icon: IconSmallCheck },
  [GoodsPayStatus.FAILED]: { status: 'error', icon: IconSmallCross },
  [GoodsPayStatus.PENDING]: { status: 'primary', icon: IconEllipsis },
};

export function PayStatusBadge({ style, payStatus }: { style?: StyleProp<ViewStyle>; payStatus?: GoodsPayStatus }) {
  const look = payStatus && LOOKS[payStatus];
  return look ? <Badge status={look.status} style={style} value={<Image source={look.icon} style={styles.icon} />} /> : null;
}

const styles = StyleSheet.create({ icon: { width: 10, height: 10 } });
