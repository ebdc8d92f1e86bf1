import { View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { showError, showInfo, showModal } from '@/helpers/messages';
import { layout } from './layout';

export function MessagesSection() {
  return (
    <>
      <View style={layout.row}>
        <AppButton type="success" title="Успех" onPress={() => showInfo('Коробка принята', 'success', 'Товаров: 12')} />
        <AppButton type="danger" title="Отказ" onPress={() => showError('Коробка не принята', 'Она числится в другом пункте')} />
        <AppButton type="secondary" title="Окно" onPress={() => showModal('Смена закрыта', 'До завтра!')} />
      </View>
      {(['danger', 'warn', 'gray', 'blue'] as const).map((type) => (
        <MsgAlert key={type} type={type}>
          Примите коробки в течение часа после приезда машины.
        </MsgAlert>
      ))}
      <MsgAlert type="warn" hidable highlight>
        Эту подсказку можно скрыть.
      </MsgAlert>
    </>
  );
}
