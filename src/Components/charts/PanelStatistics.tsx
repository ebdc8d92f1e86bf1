import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { IconPointLocation, IconSignboard } from '../icons';
import { BaseScreen } from '../screen/BaseScreen';

export interface PanelStatisticsProps {
  pickPointText?: string;
  timeText?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function PanelStatistics({ pickPointText, timeText, style, children }: PanelStatisticsProps) {
  return (
    <BaseScreen noVerticalPadding style={[styles.panel, style]} scrollStyle={styles.content}>
      <Line icon={IconPointLocation} text={pickPointText} />
      {!!timeText && <Line icon={IconSignboard} text={timeText} />}
      {children}
    </BaseScreen>
  );
}

function Line({ icon, text }: { icon: ImageSourcePropType; text?: string }) {
  return (
    <View style={styles.line}>
      <Image source={icon} style={styles.icon} />
      <BaseScreen.Header level="third" style={styles.text}>
        {text}
      </BaseScreen.Header>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    height: 148,
    flexShrink: 0,
    overflow: 'hidden',
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: colors.grayBackground,
  },
  content: { paddingVertical: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 2 },
  icon: { width: 24, height: 24 },
  text: { flex: 1 },
});
