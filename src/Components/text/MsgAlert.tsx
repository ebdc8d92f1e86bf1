import { Children, type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { hitSlop } from '@/platform/hitSlop';
import { rem } from '../theme';
import { AppText } from './AppText';

const STRIPES = { danger: colors.white, warn: '#FFB84E', gray: '#787878', blue: '#6360FB' };

export type MsgAlertProps = {
  children?: ReactNode;
  type?: keyof typeof STRIPES;
  style?: StyleProp<ViewStyle>;
  styleContent?: StyleProp<ViewStyle>;
  noMargin?: boolean;
  highlight?: boolean;
  hidable?: boolean;
  initShowHint?: boolean;
};

/** JSX cuts a sentence at every value in it; the pieces belong on one line. */
function joinTexts(children: ReactNode): ReactNode[] {
  const parts: ReactNode[] = [];
  for (const child of Children.toArray(children)) {
    if (typeof child === 'object') parts.push(child);
    else parts.push(`${typeof parts.at(-1) === 'string' ? parts.pop() : ''}${child}`);
  }
  return parts;
}

export function MsgAlert({ children, type, style, styleContent, noMargin, highlight, hidable, initShowHint = true }: MsgAlertProps) {
  const [showHint, setShowHint] = useState(initShowHint);
  const isDanger = type === 'danger';

  return (
    <View style={[styles.block, highlight && styles.highlight, isDanger && styles.dangerBlock, style]}>
      <View style={[styles.stripe, { backgroundColor: type ? STRIPES[type] : colors.primaryDark }, isDanger && styles.dangerStripe]} />
      <View style={[styles.content, !noMargin && styles.margin, styleContent]}>
        {(showHint || !hidable) &&
          Children.map(joinTexts(children), (part) =>
            typeof part === 'string' ? <AppText style={isDanger ? styles.dangerText : styles.text}>{part}</AppText> : part,
          )}
        {hidable && (
          <Pressable accessibilityRole="button" {...hitSlop(10)} onPress={() => setShowHint(!showHint)} style={styles.toggle}>
            <AppText selectable={false} style={[styles.toggleText, isDanger && styles.dangerText]}>
              {showHint ? 'Ясно, скрыть подсказку' : 'Показать подсказку'}
            </AppText>
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', flexDirection: 'row' },
  highlight: { backgroundColor: colors.primaryMute },
  dangerBlock: { paddingLeft: 10, borderRadius: 8, backgroundColor: colors.danger },
  stripe: { width: 3, borderRadius: 2 },
  dangerStripe: { marginVertical: 8 },
  content: { flex: 1, justifyContent: 'center', paddingHorizontal: 12 },
  margin: { marginVertical: 8 },
  text: { color: colors.black },
  dangerText: { color: colors.white, fontWeight: 'bold' },
  toggle: { alignSelf: 'flex-end', paddingVertical: 4 },
  toggleText: { color: colors.primary, fontSize: rem(1.2) },
});
