import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { futureDeliveriesIcon } from '@/Components/icons';
import { EmptyList } from '@/Components/lists/EmptyList';
import { NoRows } from '@/Components/lists/NoRows';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { useLoadAtPoint } from '@/Components/screen/useLoadAtPoint';
import { AppText } from '@/Components/text/AppText';
import { reportFailure } from '@/helpers/reportFailure';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';
import { rowStyles } from '../components/rowStyles';
import { DayCardView } from '../components/upcoming/DayCardView';

export const UpcomingDeliveriesScreen = observer(function UpcomingDeliveriesScreen() {
  const { upcomingDeliveriesUiStore: store, timeForAcceptanceOfDeliveryUiStore: time } = useStore();
  const cardCount = store.list.length;
  const load = () => store.fetchTodayUpcomingDeliveries().catch(reportFailure);
  useLoadAtPoint(load);
  useEffect(() => {
    if (cardCount > 0) void time.fetchTimeForAcceptanceOfDelivery();
  }, [cardCount, time]);

  return (
    <BaseScreen showSpinner={store.isLoading}>
      {time.acceptDurationSeconds !== 0 && (
        <AppText style={[rowStyles.text, styles.time]}>{`Время на приемку поставки: ${time.acceptDurationMinutes} мин.`}</AppText>
      )}
      {cardCount === 0 && (
        <NoRows loading={store.isLoading} failed={store.listFailed} onRetry={load}>
          <EmptyList source={futureDeliveriesIcon} text="Нет данных" />
        </NoRows>
      )}
      {store.list.map((card, index) => (
        <DayCardView key={card.key} card={card} onPress={() => navigate(Screens.UpcomingDelivery, { index, type: card.key })} />
      ))}
    </BaseScreen>
  );
});

const styles = StyleSheet.create({ time: { marginBottom: 16 } });
