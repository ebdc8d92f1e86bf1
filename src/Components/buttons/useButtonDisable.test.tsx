import { act, renderHook } from '@testing-library/react-native';
import { currentFlash, showFlash } from '@/helpers/flash';
import { useButtonDisable } from './useButtonDisable';

test('a second press before the redraw is refused, and one after the end is taken', async () => {
  const action = jest.fn(async () => {});
  const [, press] = renderHook(() => useButtonDisable(action)).result.current;
  await act(() => Promise.all([press(), press()]));
  expect(action).toHaveBeenCalledTimes(1);
  await act(async () => press());
  expect(action).toHaveBeenCalledTimes(2);
});

test.each([
  ['an old refusal goes', 'danger', () => {}, undefined],
  ['a success stays', 'success', () => {}, 'Старое'],
  ['a refusal of this press stays', 'danger', () => showFlash({ message: 'Новое', type: 'danger' }), 'Новое'],
] as const)('at a press %s', (_, type, action, left) => {
  showFlash({ message: 'Старое', type });
  const [, press] = renderHook(() => useButtonDisable(action)).result.current;
  act(press);
  expect(currentFlash()?.message).toBe(left);
});
