import { View } from 'react-native';
import { AppRadioButton } from '@/Components/inputs/AppRadioButton';
import { AppText } from '@/Components/text/AppText';
import { Description } from '@/Components/text/Description';
import { getDate } from '@/helpers/dates';
import { PickPointType } from './vocabulary';

export interface BrandFieldProps {
  type: PickPointType;
  onChangeType: (type: PickPointType) => void;
  brandedDate?: string | Date | null;
}

export function BrandField({ type, onChangeType, brandedDate }: BrandFieldProps) {
  const isOwn = type === PickPointType.zl;
  return (
    <View>
      <Description>Выберете бренд, в стилистике которого будет оформлен Ваш ПВЗ:</Description>
      <AppRadioButton label="Бренд ZL" checked={isOwn} onPress={() => onChangeType(PickPointType.zl)} />
      <AppRadioButton label="Другой бренд" checked={type === PickPointType.other} disabled />
      {isOwn && !!brandedDate && <AppText bold>{`Бренд ZL с ${getDate(brandedDate, false)}г.`}</AppText>}
    </View>
  );
}
