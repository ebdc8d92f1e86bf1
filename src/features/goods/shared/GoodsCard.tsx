import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/helpers/colors';
import type { GoodsStatus } from '@/stores/enums';
import { cardStyles } from './cardStyles';
import { Fact } from './Fact';
import { GoodsIdForUser } from './GoodsIdForUser';
import { GoodsPhotos } from './GoodsPhotos';
import { PhoneButton } from './PhoneButton';
import { StatusChip } from './StatusChip';

export interface GoodsCardProps {
  vendorCode?: number;
  picsCnt?: number;
  scannedCode?: string;
  status?: GoodsStatus | '';
  price?: number | string;
  currency?: string;
  lastAction?: string;
  employeeName?: string;
  employeePhone?: string;
  hideEmployee?: boolean;
  /** Drawn under the card. */
  children?: ReactNode;
}

/** The card of an item that is looked up, not handled. */
export function GoodsCard(props: GoodsCardProps) {
  const { employeeName, employeePhone } = props;
  return (
    <View>
      <View style={cardStyles.row}>
        <GoodsPhotos disableTouch vendorCode={props.vendorCode} picsCnt={props.picsCnt} />
        <View style={cardStyles.column}>
          <View style={cardStyles.line}>
            <GoodsIdForUser numberOfLines={1} style={cardStyles.code}>
              {props.scannedCode}
            </GoodsIdForUser>
            <StatusChip status={props.status} />
          </View>
          <Fact label="Цена" value={[props.price, props.currency].join(' ')} valueStyle={cardStyles.price} />
          <Fact italic label="Последнее действие" value={props.lastAction} />
          {!props.hideEmployee && (
            <View style={styles.employee}>
              <Fact label="Ответственный сотрудник" value={employeeName} valueStyle={!!employeeName && styles.name} />
              {!!employeePhone && <PhoneButton mobile={employeePhone} />}
            </View>
          )}
        </View>
      </View>
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  employee: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { color: colors.primary, textDecorationLine: 'underline' },
});
