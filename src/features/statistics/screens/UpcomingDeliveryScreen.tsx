import { type RouteProp, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { ListItemSeparator } from '@/Components/lists/ListItemSeparator';
import { LongList } from '@/Components/lists/LongList';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import type { ParamList } from '@/navigation/route';
import type { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';
import { UpcomingDeliveryItem } from '../components/upcoming/UpcomingDeliveryItem';

export const UpcomingDeliveryScreen = observer(function UpcomingDeliveryScreen() {
  const { params } = useRoute<RouteProp<ParamList, typeof Screens.UpcomingDelivery>>();
  const card = useStore().upcomingDeliveriesUiStore.list[params.index];
  return (
    <BaseScreen disableScroll noHorizontalPadding noVerticalPadding>
      <LongList
        data={card?.list}
        keyExtractor={({ deliveryId }) => String(deliveryId)}
        renderItem={({ item, index }) => <UpcomingDeliveryItem delivery={item} number={index + 1} />}
        ItemSeparatorComponent={ListItemSeparator}
      />
    </BaseScreen>
  );
});
