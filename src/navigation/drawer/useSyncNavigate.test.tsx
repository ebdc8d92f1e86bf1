import { act, renderHook } from '@testing-library/react-native';
import { ShellState } from '@/stores/app/ShellState';
import { useSyncNavigate } from './useSyncNavigate';

let mockRoute = 'MyPvz';
const mockRoot = { appStore: new ShellState() };
jest.mock('@/stores/context', () => ({ useStore: () => mockRoot }));
jest.mock('@react-navigation/native', () => ({ useNavigationState: () => mockRoute }));

test('the store records each route, and a name set from elsewhere is navigated to', () => {
  const navigation = { navigate: jest.fn() };
  const { rerender } = renderHook(() => useSyncNavigate(navigation));
  mockRoute = 'Goods';
  rerender({});
  expect(mockRoot.appStore.currentScreen).toBe('Goods');
  act(() => mockRoot.appStore.setCurrentScreen('Fines'));
  expect(navigation.navigate.mock.calls).toEqual([['Fines']]);
});
