import { observer } from 'mobx-react-lite';
import { ListItemSeparator } from '@/Components/lists/ListItemSeparator';
import { LongList } from '@/Components/lists/LongList';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { useStore } from '@/stores/context';
import { StatisticByGoodsItem } from '../components/acceptance/StatisticByGoodsItem';

export const AcceptanceByGoodsScreen = observer(function AcceptanceByGoodsScreen() {
  const { sortedSelectedGoods, selectedPickPoint, loadingStatByGoods } = useStore().acceptanceStatisticsV1UiStore;
  const pointId = selectedPickPoint?.pickpointId;
  return (
    <BaseScreen disableScroll noHorizontalPadding noVerticalPadding showSpinner={loadingStatByGoods}>
      <LongList
        data={sortedSelectedGoods}
        keyExtractor={({ rid, shk }) => String(rid ?? shk)}
        renderItem={({ item }) => <StatisticByGoodsItem code={item} pointId={pointId} />}
        ItemSeparatorComponent={ListItemSeparator}
      />
    </BaseScreen>
  );
});
