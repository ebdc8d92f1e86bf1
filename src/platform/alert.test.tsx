import { Alert, AppState, type AppStateStatus } from 'react-native';
import { showAlert } from './alert';

jest.mock('./os', () => ({ isIOS: true }));

test('an iPhone shows an alert of the background once the application is back', () => {
  const show = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const remove = jest.fn();
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove });
  Object.assign(AppState, { currentState: 'background' });
  showAlert('Внимание');
  const report = listen.mock.calls[0]?.[1] as (state: AppStateStatus) => void;
  report('inactive');
  expect(show).not.toHaveBeenCalled();
  report('active');
  expect([show.mock.calls.length, remove.mock.calls.length]).toEqual([1, 1]);

  Object.assign(AppState, { currentState: 'active' });
  showAlert('Внимание');
  expect([show.mock.calls.length, listen.mock.calls.length]).toEqual([2, 1]);
});
