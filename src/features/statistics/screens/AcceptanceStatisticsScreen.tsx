import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { futureDeliveriesIcon } from '@/Components/icons';
import { EmptyList } from '@/Components/lists/EmptyList';
import { ListItemSeparator } from '@/Components/lists/ListItemSeparator';
import { LongList } from '@/Components/lists/LongList';
import { NoRows } from '@/Components/lists/NoRows';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { useLoadAtPoint } from '@/Components/screen/useLoadAtPoint';
import { getDate } from '@/helpers/dates';
import { reportFailure } from '@/helpers/reportFailure';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';
import type { EDeliveryType } from '@/stores/enums';
import { Filters } from '../components/acceptance/Filters';
import { SlideUpInfoButton } from '../components/acceptance/SlideUpInfoButton';
import { SlideUpInfoModal } from '../components/acceptance/SlideUpInfoModal';
import { StatisticItem } from '../components/acceptance/StatisticItem';
import { toDashedDay } from '../rules/times';

export const AcceptanceStatisticsScreen = observer(function AcceptanceStatisticsScreen() {
  const { acceptanceStatisticsV2UiStore: store, appStore } = useStore();
  const { statistic, dateFrom, externalId } = store;
  const [areTotalsShown, setTotalsShown] = useState(false);

  const load = () => store.loadStatistic(toDashedDay(store.dateFrom)).catch(reportFailure);
  useLoadAtPoint(load);
  const chooseDay = (date: Date) => {
    store.setDateFrom(getDate(date, false));
    void load();
  };
  const openDelivery = useCallback(
    (type: EDeliveryType) => {
      store.loadListBoxes({ type, pickpoint_id: store.externalId, day: store.dateFrom }).catch(reportFailure);
      navigate(Screens.AcceptanceStatisticsListBoxesScreen);
    },
    [store],
  );

  return (
    <BaseScreen disableScroll noHorizontalPadding noVerticalPadding showSpinner={store.isLoadingStatistic}>
      <Filters date={dayjs(toDashedDay(dateFrom)).toDate()} address={appStore.user.currentOffice.address} onChangeDate={chooseDay} />
      {statistic.deliveryList.length > 0 ? (
        <>
          <LongList
            data={statistic.deliveryList}
            keyExtractor={({ type }) => type}
            renderItem={({ item }) => <StatisticItem delivery={item} externalId={externalId} onPress={openDelivery} />}
            ItemSeparatorComponent={ListItemSeparator}
          />
          <SlideUpInfoButton statistic={statistic} onOpen={() => setTotalsShown(true)} />
        </>
      ) : (
        <NoRows loading={store.isLoadingStatistic} failed={store.statisticFailed} onRetry={load}>
          <EmptyList source={futureDeliveriesIcon} text="Нет данных для этого ПВЗ." subText="Попробуйте выбрать другие параметры" />
        </NoRows>
      )}
      <SlideUpInfoModal isVisible={areTotalsShown} onClose={() => setTotalsShown(false)} day={dateFrom} statistic={statistic} />
    </BaseScreen>
  );
});
