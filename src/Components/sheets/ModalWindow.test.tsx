import { act, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { ModalWindow } from './ModalWindow';

jest.useFakeTimers();

const windows = (open?: string) => (
  <>
    <ModalWindow testID="first" visible={open === 'first'} />
    <ModalWindow testID="second" visible={open === 'second'} />
  </>
);
const all = () => screen.UNSAFE_queryAllByType(Modal).map(({ props }) => props);
const shown = () => all().flatMap(({ visible, testID }) => (visible ? [testID] : []));

test.each([
  ['has gone', () => all()[0]?.onDismiss()],
  ['never reports its end', () => jest.advanceTimersByTime(1000)],
])('on an iPhone a window opens only when the one it replaces %s', async (_, end) => {
  render(windows('second'));
  screen.rerender(windows('first'));
  await act(async () => {});
  expect(shown()).toEqual([]);
  await act(async () => end());
  expect(shown()).toEqual(['first']);
});

test('a window that is called off while it waits never opens', async () => {
  render(windows('first'));
  screen.rerender(windows('second'));
  screen.rerender(windows());
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(shown()).toEqual([]);
});
