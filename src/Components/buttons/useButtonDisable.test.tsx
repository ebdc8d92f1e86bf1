import { act, renderHook } from '@testing-library/react-native';
import { useButtonDisable } from './useButtonDisable';

test('a second press before the redraw is refused, and one after the end is taken', async () => {
  const action = jest.fn(async () => {});
  const [, press] = renderHook(() => useButtonDisable(action)).result.current;
  await act(() => Promise.all([press(), press()]));
  expect(action).toHaveBeenCalledTimes(1);
  await act(async () => press());
  expect(action).toHaveBeenCalledTimes(2);
});
