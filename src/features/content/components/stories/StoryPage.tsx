import { useEffect, useMemo, useState } from 'react';
import { Animated, AppState, Image, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { IconPlusW } from '@/Components/icons';
import { useInsets } from '@/Components/screen/useInsets';
import { AppText } from '@/Components/text/AppText';
import { globalsStyles, rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import type { Story } from '../../stores/Story';
import { ProgressLine } from '../ProgressLine';
import { StoryFooter } from './StoryFooter';
import { StoryMedia } from './StoryMedia';

const HOLD_MS = 200;

type Props = {
  story: Story;
  paused: boolean;
  /** The user or the time has gone past the last item (1), or back before the first (-1). */
  onLeave: (by: number) => void;
  onClose: () => void;
};

/** One story, item after item. A tap on a side turns the items, holding a finger down stops the time. */
export function StoryPage({ story, paused, onLeave, onClose }: Props) {
  const { top, bottom } = useInsets();
  const [position, setPosition] = useState(0);
  const [isHeld, setIsHeld] = useState(false);
  const isAway = useIsAway();
  const shares = useMemo(() => story.stories.map(() => new Animated.Value(0)), [story]);
  const item = story.stories[position];
  const share = shares[position];
  if (!item || !share) return null;

  const step = (by: number) => {
    if (!story.stories[position + by]) return onLeave(by);
    shares[position + by]?.setValue(0);
    setPosition(position + by);
  };

  const side = (by: number, label: string, flex: number) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      delayLongPress={HOLD_MS}
      onPress={() => step(by)}
      onLongPress={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
      style={[styles.side, { flex }]}
    />
  );

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <StoryMedia key={position} item={item} share={share} paused={paused || isHeld || isAway} onEnd={() => step(1)} />
      <View style={styles.lines}>
        {[...shares.entries()].map(([place, own]) => (
          <ProgressLine
            key={`${place} ${place === position}`}
            share={place === position ? own : Number(place < position)}
            color={colors.white}
          />
        ))}
      </View>
      <View style={styles.header}>
        <AppText white bold selectable={false} style={styles.pill}>
          RA Rover
        </AppText>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Закрыть"
          onPress={onClose}
          style={[styles.close, globalsStyles.centered]}
        >
          <Image source={IconPlusW} style={styles.cross} />
        </TouchableOpacity>
      </View>
      <View style={styles.sides}>
        {side(-1, 'Предыдущий кадр', 1)}
        {side(1, 'Следующий кадр', 2)}
      </View>
      <StoryFooter key={`footer ${position}`} item={item} />
    </View>
  );
}

/** True while the application is in the background, as it is behind a story's link. */
function useIsAway() {
  const [isAway, setIsAway] = useState(false);
  useEffect(() => {
    const listening = AppState.addEventListener('change', (state) => setIsAway(state !== 'active'));
    return () => listening.remove();
  }, []);
  return isAway;
}

const SHADE = 'rgba(0, 0, 0, 0.35)';

const styles = StyleSheet.create({
  page: { flex: 1 },
  lines: { flexDirection: 'row', gap: 4, padding: 12 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 12 },
  pill: { paddingHorizontal: 14, paddingVertical: 8, borderRadius: 18, overflow: 'hidden', fontSize: rem(1.4), backgroundColor: SHADE },
  close: { width: 44, height: 44, borderRadius: 22, backgroundColor: SHADE },
  cross: { width: 24, height: 24, transform: [{ rotate: '45deg' }] },
  sides: { flex: 1, flexDirection: 'row' },
  side: { outlineStyle: 'solid', outlineWidth: 0 },
});
