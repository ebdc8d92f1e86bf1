import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Image,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/helpers/colors';
import { IconArrowInCircleLeft, IconArrowInCircleRight } from '../icons';

export interface PagerHandle {
  scrollToPage(index: number): void;
}

export interface PagerProps {
  ref?: Ref<PagerHandle>;
  count: number;
  /** Asked only for the page in view and its neighbours, so a page keeps no state of its own. */
  renderPage: (index: number) => ReactNode;
  initialIndex?: number;
  onPageChange?: (index: number) => void;
  /** Goes on from the last page to the first, and back. */
  loop?: boolean;
  arrows?: boolean;
  dots?: { color: string; size: number };
  /** Must give the pager its height. */
  style?: StyleProp<ViewStyle>;
}

export function Pager({ ref, count, renderPage, initialIndex = 0, onPageChange, loop, arrows, dots, style }: PagerProps) {
  const strip = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [chosen, setChosen] = useState(initialIndex);
  const page = Math.max(0, Math.min(chosen, count - 1));

  // A looping strip begins with a copy of the last page and ends with one of the first.
  const copies = loop && count > 1 ? 1 : 0;
  const places = Array.from({ length: count + 2 * copies }, (_, place) => place);
  const pageAt = (place: number) => (place - copies + count) % count;
  const isNear = (index: number) => Math.abs(index - page) <= 1 || (copies > 0 && Math.abs(index - page) === count - 1);

  const scrollTo = (index: number, animated: boolean) => strip.current?.scrollTo({ x: (index + copies) * width, animated });
  const jumpTo = (index: number) => scrollTo(index, false);
  useImperativeHandle(ref, () => ({ scrollToPage: (index) => scrollTo(index, true) }));

  const choose = (index: number) => {
    if (index === page) return;
    setChosen(index);
    onPageChange?.(index);
  };

  const step = (by: number) => {
    const place = page + copies + by;
    if (!places.includes(place)) return;
    choose(pageAt(place));
    jumpTo(pageAt(place));
  };

  // A browser never says that a swipe has come to rest.
  const follow = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = Math.round(contentOffset.x / width);
    if (!places.includes(place)) return;
    const index = pageAt(place);
    choose(index);
    const restsOnCopy = place !== index + copies && Math.abs(contentOffset.x - place * width) < 1;
    if (restsOnCopy) jumpTo(index);
  };

  return (
    <View style={[styles.pager, style]} onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onMomentumScrollEnd={follow}
        onContentSizeChange={() => jumpTo(page)}
      >
        {places.map((place) => (
          <View key={place} aria-hidden={place !== page + copies} style={[styles.page, { width }]}>
            {isNear(pageAt(place)) && renderPage(pageAt(place))}
          </View>
        ))}
      </ScrollView>
      {arrows && count > 1 && (
        <>
          <Arrow side="left" onPress={() => step(-1)} />
          <Arrow side="right" onPress={() => step(1)} />
        </>
      )}
      {dots && count > 1 && (
        <View accessible role="img" accessibilityLabel={`Страница ${page + 1} из ${count}`} style={styles.dots}>
          {places.slice(0, count).map((index) => (
            <View
              key={index}
              style={[styles.dot, { width: dots.size, height: dots.size, backgroundColor: index === page ? colors.primary : dots.color }]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const ARROWS = {
  left: { icon: IconArrowInCircleLeft, label: 'Предыдущая страница' },
  right: { icon: IconArrowInCircleRight, label: 'Следующая страница' },
};

function Arrow({ side, onPress }: { side: keyof typeof ARROWS; onPress: () => void }) {
  const { icon, label } = ARROWS[side];
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={[styles.arrow, { [side]: 0 }]}>
      <Image source={icon} style={styles.arrowIcon} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pager: { width: '100%' },
  // Never higher than the strip, so that a long page scrolls inside it.
  page: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  arrow: { position: 'absolute', top: '50%', marginTop: -26, padding: 8 },
  arrowIcon: { width: 36, height: 36 },
  dots: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: 12,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 6,
    pointerEvents: 'none',
  },
  dot: { borderRadius: 999 },
});
