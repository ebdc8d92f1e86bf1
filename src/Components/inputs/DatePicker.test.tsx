import { fireEvent, render, screen } from '@testing-library/react-native';
import { getDate } from '@/helpers/dates';
import { RangeDatePicker } from './RangeDatePicker';

jest.mock('@/platform/os', () => ({ platformName: 'android', isAndroid: true, isIOS: false }));
jest.mock(
  '@react-native-community/datetimepicker',
  () => (props: object) => require('react').createElement('Dialog', { ...props, testID: 'dialog' }),
);

test('on Android a dismissal brings back what was shown, and a choice changes one end of the range', () => {
  const dateTo = new Date(2020, 4, 9);
  const onChange = jest.fn();
  const range = () => <RangeDatePicker values={{ dateTo }} onChange={(values) => onChange(values)} />;
  render(range());

  fireEvent.press(screen.getByText('Укажите дату'));
  expect(screen.getByText(getDate(new Date(), false))).toBeOnTheScreen();
  fireEvent(screen.getByTestId('dialog'), 'dismiss');
  expect(onChange).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Укажите дату'));
  const { onValueChange } = screen.getByTestId('dialog').props;
  screen.rerender(range());
  expect(screen.getByTestId('dialog').props.onValueChange).toBe(onValueChange);

  const dateFrom = new Date(2020, 5, 1);
  fireEvent(screen.getByTestId('dialog'), 'valueChange', {}, dateFrom);
  expect(onChange.mock.calls).toEqual([[{ dateFrom, dateTo }]]);
  expect(screen.getByText('01.06.2020')).toBeOnTheScreen();
  expect(screen.queryByTestId('dialog')).toBeNull();
});
