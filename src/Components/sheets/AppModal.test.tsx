import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { MsgAlert } from '../text/MsgAlert';
import { AppModal } from './AppModal';

jest.useFakeTimers();

test.each([
  ['a long swipe', { translationY: 200, state: State.END }, 1],
  ['a short swipe', { translationY: 40, state: State.END }, 0],
  ['a swipe that the system cancels', { translationY: 200, state: State.CANCELLED }, 0],
])('%s: %j completes %d times', async (_, end, times) => {
  const onSwipeComplete = jest.fn();
  const sheet = (isVisible: boolean) => (
    <AppModal isVisible={isVisible} onSwipeComplete={onSwipeComplete}>
      <Text>Фильтр</Text>
    </AppModal>
  );
  render(sheet(false));
  expect(screen.queryByText('Фильтр')).toBeNull();
  screen.rerender(sheet(true));
  expect(screen.getByText('Фильтр')).toBeTruthy();
  fireGestureHandler(getByGestureTestId('sheet-swipe'), [{ state: State.BEGAN }, { state: State.ACTIVE }, end]);
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(onSwipeComplete).toHaveBeenCalledTimes(times);
});

test('a hidden hint opens on request, with its sentence in one piece', () => {
  render(
    <MsgAlert hidable initShowHint={false}>
      {['Осталось ', 0, ' дней']}
    </MsgAlert>,
  );
  expect(screen.queryByText(/Осталось/)).toBeNull();
  fireEvent.press(screen.getByText('Показать подсказку'));
  expect(screen.getByText('Осталось 0 дней')).toBeTruthy();
  expect(screen.getByText('Ясно, скрыть подсказку')).toBeTruthy();
});
