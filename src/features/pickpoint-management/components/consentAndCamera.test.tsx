import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Camera } from 'expo-camera';
import { CameraModal } from '@/Components/files/CameraModal';
import { LoadingOverlay } from '@/Components/screen/LoadingOverlay';
import { showAlert } from '@/platform/alert';
import { useTryAddEditVideoSecurity } from './useTryAddEditVideoSecurity';

const mockForm = { isTokenOrVendorNotEmpty: true, tryAddEditVideoSecurity: jest.fn() };
jest.mock('@/stores/context', () => ({ useStore: () => ({ vsUiStore: mockForm }) }));
jest.mock('@/platform/alert');
jest.mock('@/Components/screen/useInsets', () => ({ useInsets: () => ({ top: 0, bottom: 0 }) }));

test('a token is saved only after consent, which is asked at every press', async () => {
  const save = renderHook(useTryAddEditVideoSecurity).result.current;
  await save();
  await save();
  expect(showAlert).toHaveBeenCalledTimes(2);
  expect(mockForm.tryAddEditVideoSecurity).not.toHaveBeenCalled();
  jest.mocked(showAlert).mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(mockForm.tryAddEditVideoSecurity).toHaveBeenCalledTimes(1);
});

test('a refused camera can be left', async () => {
  jest.spyOn(Camera, 'requestCameraPermissionsAsync').mockRejectedValue(new Error());
  const setCapturing = jest.fn();
  render(<CameraModal capturing setCapturing={setCapturing} />);
  await screen.findByText('Нет доступа к камере');
  expect(screen.UNSAFE_queryByType(LoadingOverlay)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Назад' }));
  expect(setCapturing).toHaveBeenCalledWith(false);
});
