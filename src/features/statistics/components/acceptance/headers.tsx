import { observer } from 'mobx-react-lite';
import { HeaderBack } from '@/navigation/headers/HeaderBack';
import { useHeaderParams } from '@/navigation/headers/useTitleScreen';
import { useStore } from '@/stores/context';

export const HeaderAcceptanceStatisticsItem = observer(function HeaderAcceptanceStatisticsItem() {
  return <HeaderBack subtitle={useStore().acceptanceStatisticsV2UiStore.listBoxes.acceptanceType} />;
});

export function HeaderAcceptanceStatisticsBox() {
  return <HeaderBack subtitle={useHeaderParams<{ boxId: number }>().boxId?.toString()} />;
}
