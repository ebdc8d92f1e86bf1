import { StyleSheet, View } from 'react-native';
import { Description } from '@/Components/text/Description';
import { Header } from '@/Components/text/Header';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';
import { ReturnScreen } from '../components/ReturnScreen';

const RULES: { heading?: string; lines: string[] }[] = [
  { lines: ['Собственнику необходимо подобрать подходящее помещение в радиусе не более 500 м от своего ПВЗ'] },
  {
    heading: 'Требования к помещению:',
    lines: [
      '- первый этаж',
      '- отдельный вход',
      '- площадь для городов-миллионников 70м2, остальные 50м2 (из них 30м2 склад, 20м2 — клиентская зона)',
      '- первая линия',
      '- качественный ремонт',
    ],
  },
  { lines: ['Далее создается заявка на открытие для утверждения помещения.'] },
  {
    lines: [
      'Выполнить ремонт по Брендбуку и подготовиться к открытию ПВЗ на новом адресе необходимо за 30 дней с момента создания заявки.',
    ],
  },
  {
    heading: 'Минимальный набор оборудования:',
    lines: ['Ресепшн, 2 примерочные, тумба, пуф, коврики, урны, стеллажи в складской зоне, камеры видеонаблюдения.'],
  },
  {
    lines: [
      'На новом пункте выдачи у вас обязательно должна быть вывеска нового формата. Если на вашем нынешнем пункте вывеска старого формата, закажите для нового пункта выдачи вывеску нового формата за свой счет.',
    ],
  },
  {
    lines: [
      'Как только будет готов ремонт, необходимо перевезти все свое оборудование и вывеску в новое помещение и подать заявку на активацию.',
      'Заявка сразу же будет рассмотрена менеджером.',
      'Старый ПВЗ будет деактивирован после активации нового.',
    ],
  },
  {
    lines: [
      'У вас будет 1 день для того, чтобы перевезти товар и перепринять его на новом ПВЗ.',
      'В новом пункте товары будут приниматься на ячейку «0», вам необходимо отредактировать ячейки вручную.',
      'Перевозить товары рекомендуется после окончания рабочего дня и принимать их на новом пункте выдачи в ночное время суток.',
    ],
  },
  { lines: ['Тариф пункта выдачи после переезда не сохраняется и становится гибким – меняется в зависимости от оборота.'] },
];

export function MovePickPointScreen() {
  const { orderFormUiStore, pickPointsUiStore } = useStore();
  const startOrder = () => {
    orderFormUiStore.setExPickPointId(pickPointsUiStore.selectedPickPoint?.externalId);
    navigate(Screens.SelectPickPointCountryStep);
  };

  return (
    <ReturnScreen action={{ title: 'Оставить заявку', onPress: startOrder }}>
      <Header>Переезд с одного помещения в другое</Header>
      {RULES.map(({ heading, lines }) => (
        <View key={lines[0]} style={styles.rule}>
          <Header level="second">{heading}</Header>
          <Description level="first" noMargin>
            {lines.join('\n')}
          </Description>
        </View>
      ))}
    </ReturnScreen>
  );
}

const styles = StyleSheet.create({ rule: { gap: 4, marginTop: 16 } });
