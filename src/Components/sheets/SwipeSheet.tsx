import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { colors } from '@/helpers/colors';
import { FLICK_SPEED, SPRING_BACK } from '../CustomModal/sheetLayout';
import { useInsets } from '../screen/useInsets';
import { useIsShortScreen } from '../screen/useIsShortScreen';
import { SheetHandle } from './SheetHandle';

const CLOSING_DISTANCE = 100;
const TOP = 140;
/** Just below the header. */
const TOP_ON_SHORT_SCREEN = 56;

export type SwipeSheetProps = {
  isVisible: boolean;
  /** The caller owns `isVisible` and clears it here. */
  onSwipeComplete?: () => void;
  /** Leaves all swipes on the content to the content: only the handle drags the sheet. */
  propagateSwipe?: boolean;
  lineStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The moving part of `AppModal`. The handle stays outside the content, so that neither scrolling nor an overlay takes it away. */
export function SwipeSheet({ isVisible, onSwipeComplete, propagateSwipe, lineStyle, children }: SwipeSheetProps) {
  const { top, bottom } = useInsets();
  const marginTop = useIsShortScreen() ? top + TOP_ON_SHORT_SCREEN : TOP;
  const offset = useSharedValue(0);
  const [isSwiped, setIsSwiped] = useState(false);

  useEffect(() => {
    if (!isSwiped || !isVisible) return;
    // The caller has kept the sheet open.
    offset.set(withSpring(0, SPRING_BACK));
    setIsSwiped(false);
  }, [isSwiped, isVisible, offset]);

  const swipe = useMemo(() => {
    const complete = () => {
      onSwipeComplete?.();
      setIsSwiped(true);
    };
    return Gesture.Pan()
      .withTestId('sheet-swipe')
      .enabled(isVisible)
      .activeOffsetY(12)
      .failOffsetY(-12)
      .failOffsetX([-24, 24])
      .onUpdate(({ translationY }) => {
        'worklet';
        offset.set(Math.max(translationY, 0));
      })
      .onEnd(({ translationY, velocityY }, wasReleased) => {
        'worklet';
        if (wasReleased && (translationY > CLOSING_DISTANCE || velocityY > FLICK_SPEED)) scheduleOnRN(complete);
        else offset.set(withSpring(0, SPRING_BACK));
      });
  }, [isVisible, onSwipeComplete, offset]);

  const movement = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  const handle = <SheetHandle lineStyle={lineStyle} />;
  const sheet = (
    <Animated.View style={[styles.sheet, { marginTop, paddingBottom: bottom }, movement]}>
      {propagateSwipe ? <GestureDetector gesture={swipe}>{handle}</GestureDetector> : handle}
      {/* In a browser the content takes the focus, not its first control, which a hardware scanner would fill or press. */}
      <View tabIndex={-1} style={styles.content}>
        {children}
      </View>
    </Animated.View>
  );

  // On Android a modal window lies outside the application's gesture root.
  return (
    <GestureHandlerRootView style={styles.window}>
      {propagateSwipe ? sheet : <GestureDetector gesture={swipe}>{sheet}</GestureDetector>}
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  content: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
  sheet: {
    flex: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
    boxShadow: '0 -6px 28px rgba(0, 0, 0, 0.2)',
  },
});
