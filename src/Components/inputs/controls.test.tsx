import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { errorReporter } from '@/platform/errorReporter';
import { AppButton } from '../buttons/AppButton';
import { TabPane } from '../tabs/TabPane';
import { Tabs } from '../tabs/Tabs';
import { AppText } from '../text/AppText';
import { AppTextInput } from './AppTextInput';
import { Counter } from './Counter';
import { CounterItem } from './CounterItem';

test.each(['succeeds', 'fails'])('a button refuses presses while its action runs and works again after it %s', async (outcome) => {
  let settle = () => {};
  const action = jest.fn(() => new Promise<void>((resolve, reject) => (settle = outcome === 'fails' ? reject : resolve)));
  render(<AppButton type="primary" title="Войти" onPress={action} />);
  const button = screen.getByRole('button', { name: 'Войти' });

  const running: unknown = fireEvent.press(button);
  fireEvent.press(button);
  expect(action.mock.calls).toEqual([[]]);
  expect(button).toBeDisabled();

  await act(async () => {
    settle();
    await Promise.allSettled([running]);
  });
  fireEvent.press(button);
  expect(action).toHaveBeenCalledTimes(2);
});

test('the failure of an action goes to the crash reporter and no further', async () => {
  const report = jest.spyOn(errorReporter, 'captureException');
  const failure = new TypeError('broken');
  render(<AppButton title="Далее" onPress={() => Promise.reject(failure)} />);

  await act(async () => fireEvent.press(screen.getByRole('button')));
  expect(report).toHaveBeenLastCalledWith(failure);
});

test.each([
  [{ montserrat: true }, { fontFamily: 'MontserratBold', fontWeight: 'normal' }],
  [{ style: { fontFamily: 'Roboto' } }, { fontFamily: 'RobotoBold', fontWeight: 'normal' }],
  [{}, { fontWeight: 'bold' }],
] as const)('a bold text takes the bold file of its typeface (%#)', (props, style) => {
  render(
    <AppText bold {...props}>
      Итого
    </AppText>,
  );
  expect(screen.getByText('Итого')).toHaveStyle(style);
});

test('a button whose action returns nothing is never locked', () => {
  const action = jest.fn();
  render(<AppButton title="Далее" onPress={action} />);
  fireEvent.press(screen.getByText('Далее'));
  fireEvent.press(screen.getByText('Далее'));
  expect(action).toHaveBeenCalledTimes(2);
});

test('the number 0 draws nothing as a text, but a counter shows it', () => {
  expect(render(<AppText>{0}</AppText>).toJSON()).toBeNull();
  render(
    <Counter>
      <CounterItem>{0}</CounterItem>
      <CounterItem>{5}</CounterItem>
    </Counter>,
  );
  expect(screen.root).toHaveTextContent('0/5');
});

test.each([
  [true, false],
  [false, true],
])('with destroyInactiveTabPane %s a pane outlives a switch: %s', (destroy, kept) => {
  const onSelected = jest.fn();
  const tabs = (selectedKey: string) => (
    <Tabs selectedKey={selectedKey} onSelected={onSelected} destroyInactiveTabPane={destroy}>
      <TabPane itemKey="points" tab="ПВЗ">
        <AppTextInput placeholder="Поиск" />
      </TabPane>
      {false}
      <TabPane itemKey="orders" tab="Заявки" />
    </Tabs>
  );
  render(tabs('points'));
  const input = screen.getByPlaceholderText('Поиск');
  expect(screen.getAllByRole('tab')).toHaveLength(2);

  fireEvent.press(screen.getByRole('tab', { name: 'Заявки' }));
  expect(onSelected).toHaveBeenCalledWith('orders');
  screen.rerender(tabs('orders'));
  expect(screen.queryByPlaceholderText('Поиск')).toBeNull();

  screen.rerender(tabs('points'));
  expect(screen.getByPlaceholderText('Поиск') === input).toBe(kept);
});
