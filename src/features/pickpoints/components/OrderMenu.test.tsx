import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { useState } from 'react';
import { StoreProvider } from '@/stores/context';
import type { RootStore } from '@/stores/RootStore';
import type { OrderListItem } from '../stores/listItems';
import { OrderMenu } from './OrderMenu';
import { useHandlePageNavigation } from './useHandlePageNavigation';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ params: { type: 'orderConfirmation', tab: 'order', orderIdForConfirmation: 7 } }),
}));
jest.mock('@/Components/sheets/SwipeSheet', () => ({ SwipeSheet: ({ children }: { children: unknown }) => children }));

function Page() {
  const [item, setItem] = useState<OrderListItem | null>(null);
  useHandlePageNavigation(setItem);
  return <OrderMenu isVisible={item !== null} item={item} onSwipeComplete={() => setItem(null)} />;
}

test('an order that arrives late is asked about once, and the sheet follows the answer', async () => {
  const setTab = jest.fn();
  const store = observable({
    orders: [] as object[],
    currentOrderAccepted: false,
    currentOrderDeleted: false,
    loading: false,
    setTab: (tab: string) => setTab(tab),
    tryConfirmOpening() {
      this.currentOrderAccepted = true;
    },
  });
  const reload = () => act(() => void runInAction(() => (store.orders = [{ id: 7, name: 'Тверь' }])));
  render(
    <StoreProvider value={{ pickPointsUiStore: store } as unknown as RootStore}>
      <Page />
    </StoreProvider>,
  );
  expect(screen.queryByText('Заявка не подтверждена')).toBeNull();
  reload();
  expect(screen.getByText('Тверь')).toBeTruthy();

  await act(async () => fireEvent.press(screen.getByText('Да, буду открываться')));
  expect(screen.getByText('Заявка подтверждена')).toBeTruthy();
  expect(screen.queryByText('Нет, удалить заявку')).toBeNull();

  await act(async () => fireEvent.press(screen.getByText('Назад')));
  reload();
  expect(screen.queryByText('Заявка подтверждена')).toBeNull();
  expect(setTab.mock.calls).toEqual([['order']]);
});
