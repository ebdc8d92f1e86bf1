import { IconHandingBlueClock, IconHandingGreenClock, IconHandingWrongTime, IconHandingYellowClock } from '@/Components/icons';
import { colors } from '@/helpers/colors';
import { CellBoxType } from '@/stores/enums';

const HELD = { icon: IconHandingWrongTime, color: colors.danger };

const LOOKS: Partial<Record<CellBoxType, { icon: number; color: string }>> = {
  [CellBoxType.expired]: { icon: IconHandingYellowClock, color: colors.yellow },
  [CellBoxType.notAccepted]: { icon: IconHandingBlueClock, color: colors.blue },
  [CellBoxType.add]: { icon: IconHandingGreenClock, color: colors.success },
};

export const lookOf = (type: CellBoxType) => LOOKS[type] ?? HELD;
