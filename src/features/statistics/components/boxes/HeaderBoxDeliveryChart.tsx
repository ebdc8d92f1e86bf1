import { HeaderBar } from '@/navigation/headers/HeaderBar';
import { HeaderCenter } from '@/navigation/headers/HeaderCenter';
import { HeaderLeft } from '@/navigation/headers/HeaderLeft';
import { useHeaderParams } from '@/navigation/headers/useTitleScreen';

export function HeaderBoxDeliveryChart() {
  return (
    <HeaderBar>
      <HeaderLeft />
      <HeaderCenter title="Cтатистика по коробкам" subtitle={useHeaderParams().title} />
    </HeaderBar>
  );
}
