import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useInsets } from '@/Components/screen/useInsets';
import { colors } from '@/helpers/colors';
import { useStore } from '@/stores/context';
import { glide } from '../glide';
import { ProgressLine } from '../ProgressLine';

const HEIGHT = 60;

export const HeaderHint = observer(function HeaderHint() {
  const { slicedHints, interval } = useStore().hintUiStore;
  const { top } = useInsets();
  /** Counts in pages, so that the lines fill one after another. */
  const [elapsed] = useState(() => new Animated.Value(0));
  const count = slicedHints.length;

  useEffect(() => {
    const run = glide(elapsed, count, count * interval);
    run.start();
    return () => run.stop();
  }, [elapsed, count, interval]);

  return (
    <View style={[styles.bar, { paddingTop: top, height: HEIGHT + top }]}>
      {slicedHints.map(({ id }, place) => (
        <ProgressLine
          key={id}
          color={colors.black}
          share={elapsed.interpolate({ inputRange: [place, place + 1], outputRange: [0, 1], extrapolate: 'clamp' })}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 30, backgroundColor: colors.white },
});
