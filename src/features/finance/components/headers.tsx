import { observer } from 'mobx-react-lite';
import type { DefectRecord } from '@/api/requests/finance.types';
import { IconSort } from '@/Components/icons';
import { getDate } from '@/helpers/dates';
import { MODALS, useCustomModalStore } from '@/helpers/modalQueue';
import { HeaderBack } from '@/navigation/headers/HeaderBack';
import { HeaderBar } from '@/navigation/headers/HeaderBar';
import { HeaderButton } from '@/navigation/headers/HeaderButton';
import { HeaderCenter } from '@/navigation/headers/HeaderCenter';
import { HeaderFilter } from '@/navigation/headers/HeaderFilter';
import { HeaderLeft } from '@/navigation/headers/HeaderLeft';
import { HeaderText } from '@/navigation/headers/HeaderText';
import { useHeaderParams, useTitleScreen } from '@/navigation/headers/useTitleScreen';
import { useStore } from '@/stores/context';

export const HeaderBalance = observer(function HeaderBalance() {
  const { filters, actionsMenu, setActionsMenu, getFilterCount } = useStore().balanceUiStore;
  return (
    <HeaderBar>
      <HeaderLeft />
      <HeaderCenter title={useTitleScreen()} subtitle={filters.selectedPickpointsFilter.label} />
      <HeaderFilter open={actionsMenu} setOpen={setActionsMenu} filterCount={getFilterCount} />
    </HeaderBar>
  );
});

export const HeaderWithdrawal = observer(function HeaderWithdrawal() {
  const { actionsMenuVisible, setActionsMenuVisible, filtersCount } = useStore().withdrawalUiStore;
  return (
    <HeaderBar>
      <HeaderLeft />
      <HeaderCenter title={useTitleScreen()} />
      <HeaderFilter open={actionsMenuVisible} setOpen={setActionsMenuVisible} filterCount={filtersCount} />
    </HeaderBar>
  );
});

export const HeaderWithdrawalRequest = observer(function HeaderWithdrawalRequest() {
  const request = useStore().withdrawalUiStore.selectedWithdrawalRequest;
  const title = useTitleScreen();
  if (!request) return <HeaderBack />;
  return <HeaderBack title={`${title} #${request.id}`} subtitle={`Создан ${getDate(request.created, false)}`} />;
});

export function HeaderDisputeGoods() {
  const queue = useCustomModalStore();
  return (
    <HeaderBar>
      <HeaderLeft />
      <HeaderCenter title={useTitleScreen()} />
      <HeaderButton
        label="Сортировка"
        icon={IconSort}
        onPress={() => queue.addModalToQueue(MODALS.DISPUTE_GOODS_SORT_BY_DATE, 'bottomSheet')}
      />
    </HeaderBar>
  );
}

export function HeaderDisputeGoodDetails() {
  const { disputeGood } = useHeaderParams<{ disputeGood: DefectRecord }>();
  return <HeaderText title={`ШК: ${disputeGood?.shk ?? ''}`} />;
}
