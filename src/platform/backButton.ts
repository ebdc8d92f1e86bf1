import { BackHandler } from 'react-native';

/** Android's back button. A handler that returns true has consumed the press. Gives the function that stops listening. */
export function onHardwareBack(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
