import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { requests } from '@/api/requests';
import { RootStoreContext } from '@/stores/context';
import { BoxDeliveryChartScreen } from './BoxDeliveryChartScreen';

const Stack = createNativeStackNavigator();

test('begins with each new day, but keeps a period that was chosen there before the server answered', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 9) });
  const server = jest.spyOn(requests, 'getUser').mockResolvedValue({});
  const fetchBoxDeliveryStatistics = jest.fn(async () => {});
  const root = {
    appStore: { currentPickPointId: 1, currentPickPoint: { id: 1, address: '' } },
    boxDeliveryChartScreenUiStore: { fetchBoxDeliveryStatistics, boxDeliveryStatistics: [] },
  };
  render(
    <RootStoreContext value={root as never}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="boxes" component={BoxDeliveryChartScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </RootStoreContext>,
  );
  const wake = () => act(async () => jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('active'));
  jest.setSystemTime(new Date(2026, 2, 11, 8));
  await wake();
  expect(fetchBoxDeliveryStatistics).toHaveBeenLastCalledWith({ date_from: '2026-03-11', date_to: '2026-03-11' });

  jest.setSystemTime(new Date(2026, 2, 12, 8));
  let answer = (_: object) => {};
  server.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await wake();
  fireEvent.press(screen.getAllByText('11.03.2026').at(-1) as never);
  fireEvent.press(screen.getByText('Применить'));
  await act(async () => answer({}));
  expect(fetchBoxDeliveryStatistics).toHaveBeenLastCalledWith({ date_from: '2026-03-11', date_to: '2026-03-11' });
});
