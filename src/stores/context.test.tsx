import { renderHook } from '@testing-library/react-native';
import { useStore } from './context';

test('a screen outside the provider fails with a clear message', () => {
  expect(() => renderHook(useStore)).toThrow('Store cannot be null, please add a context provider');
});
