import { IconEye, IconPause2 } from '@/Components/icons';
import type { PickPointListItem } from '../stores/listItems';

export const getPickPointViewData = (item: PickPointListItem) => [
  ...(item.isSelectedPickPoint ? [{ text: 'Сейчас вы управляете этим ПВЗ', icon: IconEye }] : []),
  ...(item.isActive === false ? [{ text: 'Неактивен', icon: IconPause2 }] : []),
];
