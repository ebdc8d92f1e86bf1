import { observer } from 'mobx-react-lite';
import { IconAcceptanceCheck, IconAcceptanceTimeWarn, IconHandingWrongTime } from '@/Components/icons';
import { ListItem } from '@/Components/lists/ListItem';
import { GoodsIdForUser } from '@/features/goods/shared/GoodsIdForUser';
import { dateText } from '@/helpers/dates';
import { TransferBoxStatuses } from '@/stores/enums';
import type { ActBox } from '../../stores/ActsDiscrepancyUiStore';
import { Caret, Leader, RowIcon } from '../RowParts';

const TIME = 'DD.MM HH:mm';

export const TransportBoxItem = observer(function TransportBoxItem({ box, onPress }: { box: ActBox; onPress: (box: ActBox) => void }) {
  const isAccepted = box.status === TransferBoxStatuses.BoxAccepted;
  const statusIcon = isAccepted ? IconAcceptanceCheck : IconAcceptanceTimeWarn;
  return (
    <ListItem
      onPress={() => onPress(box)}
      prefix={<RowIcon source={box.actId ? IconHandingWrongTime : statusIcon} />}
      disableStretchMain
      mainText={<GoodsIdForUser selectable={false}>{box.boxID}</GoodsIdForUser>}
      subText={!!box.actId && 'Акт создан'}
      middleMain={<Leader />}
      hint={isAccepted ? dateText(box.activated, TIME) : `Принять до ${dateText(box.arrivaled, TIME)}`}
      subHint={`${box.goodsCount ?? 0} ШК`}
      postfix={isAccepted && <Caret />}
    />
  );
});
