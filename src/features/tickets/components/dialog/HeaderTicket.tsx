import { observer } from 'mobx-react-lite';
import { HeaderBack } from '@/navigation/headers/HeaderBack';
import { useHeaderParams } from '@/navigation/headers/useTitleScreen';
import type { ParamList } from '@/navigation/route';
import type { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';

export const HeaderTicket = observer(function HeaderTicket() {
  const { ticketUiStore: store, pickPointStore } = useStore();
  const { title, ticket = store.selectedTicket } = useHeaderParams<ParamList[typeof Screens.ticketDialog]>();
  const pointId = ticket?.pickPointInfo.pickPointId;
  const point = pointId && (pickPointStore.list.find(({ externalId }) => externalId === pointId)?.name ?? `ПВЗ ${pointId}`);
  const order = ticket?.orderId ? `Заявка ${ticket.orderId}` : undefined;

  return <HeaderBack title={title} subtitle={point || order} action={store.isCanGrade ? () => store.setShowGradeModal(true) : undefined} />;
});
