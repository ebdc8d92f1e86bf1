import { ScrollView, StyleSheet } from 'react-native';
import { colors } from '@/helpers/colors';
import { AppText } from '@/UIKit/AppText';

const SECTIONS = {
  'Что такое рейтинг?': [
    'Это обратная связь от наших покупателей, которую мы получаем на ежедневной основе. После каждого посещения ПВЗ клиентом с целью получения заказа, мы просим его дать общую оценку уровня обслуживания на этом ПВЗ, а также задаём несколько вопросов, чтобы уточнить некоторые конкретные аспекты работы ПВЗ. Из оценок, оставленных последними 150 клиентами, складывается рейтинг ПВЗ.',
    'Из оценок, оставленных последними 150 клиентами, складывается рейтинг ПВЗ.',
  ],
  'Как считается рейтинг?': [
    'Средняя оценка ПВЗ складывается из оставленной клиентами обратной связи. В разделе рейтинга учитываются и показываются оценки, оставленные 150 уникальными клиентами.',
  ],
  'Как рассчитывается сумма премирования и депремирований от рейтинга?': [
    'Для расчёта рейтинга учитывается средний рейтинг региона, который рассчитывается на ежедневной основе. Рейтинг региона рассчитывается как среднее арифметическое между рейтингами всех ПВЗ этого региона.',
    'Расчёт рейтинга зависит от суммы начисленной по тарифу ПВЗ по формуле:',
    'R = (x - y) * 1,68 где, R – коэффициент доплаты, x – текущий рейтинг ПВЗ, y – средний рейтинг региона',
    'Итоговая доплата = выплата по тарифу * R (коэффициент доплаты)',
  ],
  'Например:': [
    'ПВЗ находится в Калининграде, где средний рейтинг региона - 4,95.',
    'Выплата по тарифу составила 200 000₽.',
    'Текущий рейтинг ПВЗ - 4,98.',
  ],
};

export function RateHelperModal() {
  return (
    <ScrollView contentContainerStyle={styles.sheet}>
      <AppText fontWeight={600} style={styles.title}>
        Как рассчитать рейтинг
      </AppText>
      {Object.entries(SECTIONS).flatMap(([heading, paragraphs]) => [
        <AppText key={heading} fontWeight={500} style={styles.heading}>
          {heading}
        </AppText>,
        ...paragraphs.map((paragraph) => <AppText key={paragraph}>{paragraph}</AppText>),
      ])}
      <AppText style={styles.calculation}>(4,98 - 4,95) * 1,68 = 0,0504</AppText>
      <AppText style={styles.calculation}>200 000₽ * 0,0504</AppText>
      <AppText style={styles.result}>Доплата за рейтинг ПВЗ 10 080₽</AppText>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 8, paddingHorizontal: 16, paddingBottom: 48 },
  title: { fontSize: 20, lineHeight: 28 },
  heading: { marginTop: 8, fontSize: 17 },
  calculation: { color: colors.blue },
  result: { color: '#01ab09' },
});
