import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { showModal } from '@/helpers/messages';
import { hitSlop } from '@/platform/hitSlop';
import { AppText } from '../text/AppText';
import { rem } from '../theme';
import { AppButton } from './AppButton';
import type { PressHandler } from './useButtonDisable';

export interface QuestionButtonProps {
  title?: string;
  massage?: string;
  /** Shown in place of the information picture. */
  link?: string;
  style?: StyleProp<ViewStyle>;
  sizePx?: number;
  onPress?: PressHandler;
}

export function QuestionButton({ title, massage, link, style, sizePx = 20, onPress }: QuestionButtonProps) {
  const press = onPress ?? (() => showModal(title ?? '', massage));
  if (!link) return <AppButton type="questionButton" sizePx={sizePx} style={style} onPress={press} />;
  return (
    <TouchableOpacity accessibilityRole="button" {...hitSlop(12)} style={style} onPress={() => press()}>
      <AppText selectable={false} style={styles.link}>
        {link}
      </AppText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { fontSize: rem(1.4), color: colors.blue, textDecorationLine: 'underline', textDecorationStyle: 'dashed' },
});
