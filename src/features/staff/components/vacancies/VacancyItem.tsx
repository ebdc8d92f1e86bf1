import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { AppIconButton } from '@/Components/buttons/AppIconButton';
import { Switch } from '@/Components/inputs/Switch';
import { AppText } from '@/Components/text/AppText';
import { Hint } from '@/Components/text/Hint';
import { colors } from '@/helpers/colors';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';
import type { Vacancy } from '../../stores/Vacancy';

export const VacancyItem = observer(function VacancyItem({ vacancy }: { vacancy: Vacancy }) {
  const { searchColleaguesScreenUiStore: store } = useStore();
  const { isOpen, salary } = vacancy;
  const edit = () => {
    store.setSelectedVacancy(vacancy);
    navigate(Screens.vacancyCreateForm, { title: 'Редактировать вакансию' });
  };

  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <Pressable
          accessibilityRole="button"
          disabled={!isOpen}
          onPress={() => navigate(Screens.vacancyPotentialEmployeeList)}
          style={styles.facts}
        >
          <Hint hint={vacancy.createdText} />
          <AppText bold selectable={false} style={!isOpen && styles.closed}>
            Сотрудник ПВЗ
          </AppText>
          <AppText selectable={false}>{vacancy.address}</AppText>
          <AppText bold selectable={false}>
            {salary !== undefined && `${salary.toLocaleString()} ₽`}
          </AppText>
        </Pressable>
        {isOpen && <AppIconButton icon="edit" onPress={edit} />}
        <Switch accessibilityLabel="Вакансия открыта" checked={isOpen} onValueChange={() => store.changeSelectedVacancyState(vacancy)} />
      </View>
      {vacancy.canExtend && (
        <AppButton type="secondary" size="sm" title="Продлить" style={styles.extend} onPress={() => store.extendVacancy()} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  item: { gap: 8, paddingHorizontal: 16, paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: colors.grayLighter },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  facts: { flex: 1, gap: 4 },
  closed: { color: colors.gray, textDecorationLine: 'line-through' },
  extend: { alignSelf: 'flex-start', minHeight: 36, minWidth: 140 },
});
