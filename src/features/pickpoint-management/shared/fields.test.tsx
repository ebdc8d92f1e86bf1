import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BrandField } from './BrandField';
import { FilesField } from './FilesField';
import { PickPointPhotosViewModel } from './PickPointPhotosViewModel';
import { PickPointType } from './vocabulary';
import { WorkTimeField } from './WorkTimeField';
import { createDefaultTimeTable } from './workTime';

test('the own brand shows its date, and the other cannot be chosen', () => {
  const onChangeType = jest.fn();
  render(<BrandField type={PickPointType.zl} brandedDate="2026-03-05T12:00:00Z" onChangeType={onChangeType} />);
  fireEvent.press(screen.getByText('Другой бренд'));
  fireEvent.press(screen.getByText('Бренд ZL'));
  expect(onChangeType.mock.calls).toEqual([['zl']]);
  expect(screen.getByText('Бренд ZL с 05.03.2026г.')).toBeTruthy();
});

test('a new opening hour keeps the minutes and reaches all seven days', () => {
  const { daily, days } = createDefaultTimeTable('10:30');
  const setDay = jest.fn();
  render(<WorkTimeField type="extended" daily={daily} days={days} minWorkHours={0} setDay={setDay} />);
  fireEvent.press(screen.getByLabelText('Час открытия'));
  fireEvent.press(screen.getByText('09'));
  expect(setDay.mock.calls.map(([, hours]) => hours)).toEqual(Array(7).fill({ open: '09:30', close: '22:00', isDayOff: false }));
});

test.each([
  [{}, 4, false],
  [{ showActivationOnlyFields: true }, 5, false],
  [{ isRemark: true }, 7, false],
  [{ isActivation: true }, 7, true],
])('the photo tiles of the mode %j', async (mode, tiles, asksForSignboard) => {
  render(<FilesField uiStore={new PickPointPhotosViewModel()} {...mode} />);
  await act(async () => {});
  expect(screen.getAllByText('Опубликовать')).toHaveLength(tiles);
  expect(!!screen.queryByText('Формат вывески')).toBe(asksForSignboard);
  expect(!!screen.queryByText(/Дневное фото фасада с вывеской/)).toBe(asksForSignboard);
});
