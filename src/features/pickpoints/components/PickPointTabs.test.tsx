import { render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { StoreProvider } from '@/stores/context';
import type { RootStore } from '@/stores/RootStore';
import { PickPointTab } from '../stores/listItems';
import { PickPointTabs } from './PickPointTabs';

test('the choice of a point shows that it runs, and leaves the rows where a second tap finds them', () => {
  const store = { tab: PickPointTab.pickPoint, pickPoints: [], activePickPoints: [], orders: [], loading: false, isChoosing: () => true };
  render(
    <StoreProvider value={{ appStore: {}, pickPointsUiStore: store } as unknown as RootStore}>
      <PickPointTabs />
    </StoreProvider>,
  );
  expect(screen.getByLabelText('Загрузка')).toBeOnTheScreen();
  expect(screen.UNSAFE_getByType(RefreshControl).props.refreshing).toBe(false);
});
