import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { CellBoxType } from '@/stores/enums';
import { lookOf } from './looks';

const KINDS = [
  [CellBoxType.hold, 'Удержано', ' – товары, за которые удержали его стоимость с ПВЗ.'],
  [CellBoxType.add, 'Доплачено', ' – товары, за которые доплатили его стоимость, ранее удержанную с ПВЗ.'],
  [CellBoxType.expired, 'К удержанию', ' – товары, которые не поступили на склад или поступили с ПВЗ с браком.'],
] as const;

const ADVICE = [
  'В случае, если товар найден на ПВЗ, необходимо поместить его в возвратную коробку и отправить на склад (сохранив видео формирования возвратной коробки и передачи ее курьеру).',
  'В случае, если товар был передан на склад, Вам необходимо создать тикет через кнопку «Оспорить удержание» и предоставить видео формирования возвратной коробки до ее закрытия и видео передачи ее курьеру.',
  'В случае если товар на склад поступил с браком или НВ (неправильно вложение), необходимо создать тикет через кнопку «Оспорить удержание» и предоставить видео обнаружения брака/НВ или видео приемки, выдачи и формирования возвратной коробки, если товар с ПВЗ отправлялся в надлежащем виде. Также напоминаем о необходимости ставить отметки о браке/НВ до формирования возврата, после того как клиент отказался от товара по браке/НВ.',
];

export function HangingGoodsMsgAlert() {
  return (
    <View style={styles.frame}>
      <MsgAlert hidable initShowHint={false} styleContent={styles.content}>
        <AppText bold>В отчете Зависшие ШК отображается информация:</AppText>
        {KINDS.map(([type, label, meaning]) => (
          <AppText key={type}>
            <Image source={lookOf(type).icon} style={styles.icon} />{' '}
            <AppText bold style={{ color: lookOf(type).color }}>
              {label}
            </AppText>
            {meaning}
          </AppText>
        ))}
        {ADVICE.map((advice) => (
          <AppText key={advice}>{`- ${advice}`}</AppText>
        ))}
      </MsgAlert>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingHorizontal: 16, paddingVertical: 8 },
  content: { gap: 8 },
  icon: { width: 14, height: 14 },
});
