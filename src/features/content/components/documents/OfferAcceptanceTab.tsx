import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { IconRecievedGood } from '@/Components/icons';
import { LongList } from '@/Components/lists/LongList';
import { NoRows } from '@/Components/lists/NoRows';
import { getDate } from '@/helpers/dates';
import { useStore } from '@/stores/context';
import { DocumentRow } from './DocumentRow';
import { Waiting } from './Waiting';

const renderItem = ({ item }: { item: string }) => (
  <DocumentRow icon={IconRecievedGood} mainText={`Дата принятия оферты: ${getDate(item, false)}`} />
);

export const OfferAcceptanceTab = observer(function OfferAcceptanceTab() {
  const store = useStore().documentsUiStore;
  useEffect(() => void store.getOfferHistory(), [store]);
  return (
    <LongList
      data={store.signOfferData}
      renderItem={renderItem}
      ListEmptyComponent={store.loadingDates ? <Waiting /> : <NoRows failed={store.datesFailed} onRetry={() => store.getOfferHistory()} />}
    />
  );
});
