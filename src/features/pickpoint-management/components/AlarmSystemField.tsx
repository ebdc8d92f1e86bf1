import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';
import type { TextFieldProps } from '../shared/CourierWayField';

export function AlarmSystemField({ value, onChange, style }: TextFieldProps) {
  return (
    <FromItem
      label="Инструкция по работе с сигнализацией для курьеров"
      questionMassage="Заполните это поле, если ваш ПВЗ защищён сигнализацией. Укажите последовательность снятия помещения с сигнализации и другую информацию, необходимую курьерам, чтобы попасть в пункт выдачи, например, пин-код и номер для экстренной связи."
      style={style}
    >
      <AppTextInput value={value ?? ''} maxLength={200} onChangeText={onChange} />
    </FromItem>
  );
}
