import { HeaderBack } from '@/navigation/headers/HeaderBack';
import { smallTitleStyle } from '@/navigation/headers/HeaderCenter';
import { HeaderRightAcceptActions } from '@/navigation/headers/HeaderRightAcceptActions';
import { useStore } from '@/stores/context';
import type { Stocktaking } from '../../screens/stocktaking/Stocktaking';

export function HeaderInventory({ store }: Pick<Stocktaking, 'store'>) {
  return (
    <HeaderBack titleStyle={smallTitleStyle}>
      <HeaderRightAcceptActions uiStore={useStore()[store]} />
    </HeaderBack>
  );
}
