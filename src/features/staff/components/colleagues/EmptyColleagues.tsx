import { IconEmptySearch } from '@/Components/icons';
import { EmptyList } from '@/Components/lists/EmptyList';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';

export function EmptyColleagues() {
  return (
    <BaseScreen titleBtn="Добавить" onPressBtn={() => navigate(Screens.addColleague)}>
      <EmptyList source={IconEmptySearch} text="Нет сотрудников" subText={'Предоставьте доступ к приложению\nсвоим сотрудникам'} />
    </BaseScreen>
  );
}
