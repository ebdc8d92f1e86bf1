import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OfferScreen } from './OfferScreen';

const mockFinish = jest.fn();
const mockStore = { links: ['', '', ''], versionFailed: false, getOfferVersion: jest.fn() };

jest.mock('@/stores/context', () => ({ useStore: () => ({ offerStore: mockStore }) }));
jest.mock('@/Components/screen/useInsets', () => ({ useInsets: () => ({ top: 0, bottom: 0 }) }));
let mockLoadEnd: () => void;
jest.mock('@/platform/PageView', () => ({
  PageView: ({ onLoadEnd }: { onLoadEnd(): void }) => {
    mockLoadEnd = onLoadEnd;
    return null;
  },
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ params: { finish: mockFinish } }),
}));

test('a contract without its pages is asked for again, and never accepted', async () => {
  render(<OfferScreen />);
  for (let press = 0; press < 3; press++) await act(async () => fireEvent.press(screen.getByText('Принять')));
  expect(mockStore.getOfferVersion).toHaveBeenCalledTimes(4);

  mockStore.versionFailed = true;
  screen.unmount();
  render(<OfferScreen />);
  fireEvent.press(screen.getByText('Повторить'));
  expect(screen.queryByText('Принять')).toBeNull();
  expect(mockFinish).not.toHaveBeenCalled();
});

test('each page of a contract is shown before it can be accepted, unless its server keeps silent', async () => {
  jest.useFakeTimers();
  Object.assign(mockStore, { links: ['https://a.example', '', 'https://c.example'], versionFailed: false });
  render(<OfferScreen />);
  const accept = () => act(async () => fireEvent.press(screen.getByText('Принять')));
  for (let page = 0; page < 3; page++) {
    for (let press = 0; press < 3; press++) await accept();
    expect(mockFinish).not.toHaveBeenCalled();
    act(() => (page === 1 ? jest.advanceTimersByTime(15_000) : mockLoadEnd()));
    await accept();
  }
  expect(mockFinish).toHaveBeenCalledTimes(1);
});
