import { IconFilter } from '@/Components/icons';
import { HeaderButton } from './HeaderButton';

type Props = { filterCount: number; open: boolean; setOpen: (open: boolean) => void };

export function HeaderFilter({ filterCount, open, setOpen }: Props) {
  return <HeaderButton label="Фильтры" onPress={() => setOpen(!open)} icon={IconFilter} count={filterCount} />;
}
