import { StyleSheet, useWindowDimensions } from 'react-native';
import { colors } from '@/helpers/colors';
import { MAX_Z_INDEX } from '@/helpers/zIndex';

export const BACKDROP_LABEL = 'Скрыть окно';

/** Points per second from which a short downward drag closes a sheet too. */
export const FLICK_SPEED = 1500;
export const SPRING_BACK = { damping: 100 };

export function useUsableHeight(): number {
  const { width, height } = useWindowDimensions();
  return Math.max(width, height);
}

export const sheetStyles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, overflow: 'hidden', zIndex: MAX_Z_INDEX },
  dimming: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  fill: { flex: 1 },
  // The limit is for a wide browser window, which cannot be locked to portrait: the handle must stay within reach.
  bottomSheet: { maxHeight: '92%', borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: colors.white },
});
