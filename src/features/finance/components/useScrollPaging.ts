import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { platformName } from '@/platform/os';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * The props of a list that asks for one further page per fling, once its end is within `threshold` visible lengths.
 * A browser reports no fling, so there any scroll counts.
 */
export function useScrollPaging(loadNextPage: () => unknown, threshold: number) {
  const flung = useRef(false);
  const onScroll = ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }: ScrollEvent) => {
    const rest = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (rest > threshold * layoutMeasurement.height || !(flung.current || platformName === 'web')) return;
    flung.current = false;
    loadNextPage();
  };
  const onMomentumScrollBegin = (event: ScrollEvent) => {
    flung.current = true;
    onScroll(event);
  };
  return { onScroll, onMomentumScrollBegin };
}
