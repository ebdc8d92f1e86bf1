import type { ReplaceGoodsRecord } from '@/api/requests/finance.types';
import { IconHandingGreenClock, IconHandingWrongTime, IconHandingYellowClock } from '@/Components/icons';
import { colors } from '@/helpers/colors';
import { CellBoxType } from '@/stores/enums';

export const BUCKETS = {
  hold: { title: 'Удержано', color: colors.danger, icon: IconHandingWrongTime, date: 'holdDate' },
  add: { title: 'Доплачено', color: colors.success, icon: IconHandingGreenClock, date: 'addDate' },
  expired: { title: 'К удержанию', color: colors.yellow, icon: IconHandingYellowClock, date: 'onHoldDate' },
} as const;

/** Any other type looks like a hold. */
export const bucketOf = ({ type }: ReplaceGoodsRecord) => BUCKETS[type === CellBoxType.add || type === CellBoxType.expired ? type : 'hold'];
