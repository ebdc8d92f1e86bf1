import type { StyleProp, ViewStyle } from 'react-native';
import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';

export interface TextFieldProps {
  value?: string;
  onChange: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

export function CourierWayField({ value, onChange, style }: TextFieldProps) {
  return (
    <FromItem
      label="Информация для курьеров для доступа на территорию"
      questionMassage="Поле необходимо заполнить в случае, если доступ на территорию ограничен шлагбаумом или другим способом. Необходимо предоставить информацию, которая позволит попасть на территорию (номер телефона, код шлагбаума и др.)."
      style={style}
    >
      <AppTextInput value={value ?? ''} maxLength={256} onChangeText={onChange} />
    </FromItem>
  );
}
