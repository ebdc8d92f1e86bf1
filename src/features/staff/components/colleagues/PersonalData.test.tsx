import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PersonalData } from './PersonalData';

const MINUTE = 60_000;

test('revealed data hide a quarter of an hour after the first press, however often they are pressed', async () => {
  jest.useFakeTimers();
  const getPersonalData = jest.fn(async () => 'Анна');
  render(
    <PersonalData id={7} getPersonalData={getPersonalData} setPersonalData={() => {}}>
      <Text>Анна</Text>
    </PersonalData>,
  );
  for (const minutes of [10, 4]) {
    await act(async () => fireEvent.press(screen.getByRole('button')));
    act(() => jest.advanceTimersByTime(minutes * MINUTE));
  }
  expect([screen.queryByText('Анна') !== null, getPersonalData.mock.calls.length]).toEqual([true, 2]);
  act(() => jest.advanceTimersByTime(MINUTE));
  expect(screen.queryByText('Анна')).toBeNull();
  jest.useRealTimers();
});
