import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { AppText } from '../text/AppText';
import { rem } from '../theme';

export interface ListItemProps {
  onPress?: () => void;
  prefix?: ReactNode;
  beforeMain?: ReactNode;
  mainText?: ReactNode;
  subText?: ReactNode;
  middleMain?: ReactNode;
  afterMain?: ReactNode;
  topHint?: ReactNode;
  hint?: ReactNode;
  subHint?: ReactNode;
  tailPostfix?: ReactNode;
  postfix?: ReactNode;
  /** Leaves all the free width to `middleMain`. */
  disableStretchMain?: boolean;
  style?: StyleProp<ViewStyle>;
  mainTextStyle?: StyleProp<TextStyle>;
  subTextStyle?: StyleProp<TextStyle>;
  commonHintStyle?: StyleProp<TextStyle>;
  topHintStyle?: StyleProp<TextStyle>;
  hintStyle?: StyleProp<TextStyle>;
  subHintStyle?: StyleProp<TextStyle>;
}

export function ListItem(props: ListItemProps) {
  const { onPress } = props;
  // On Android a selectable text would swallow the row's press.
  const line = (content: ReactNode, ...style: StyleProp<TextStyle>[]) => (
    <AppText selectable={!onPress} style={style}>
      {content}
    </AppText>
  );
  const hasHints = Boolean(props.topHint || props.hint || props.subHint || props.tailPostfix);

  const content = (
    <>
      {props.prefix}
      <View style={props.disableStretchMain ? styles.snug : styles.stretched}>
        {props.beforeMain}
        {line(props.mainText, styles.main, props.mainTextStyle)}
        {line(props.subText, styles.sub, props.subTextStyle)}
      </View>
      {props.middleMain}
      {(hasHints || Boolean(props.afterMain)) && (
        <View style={styles.tail}>
          {props.afterMain}
          {hasHints && (
            <View style={styles.hints}>
              {line(props.topHint, styles.hint, props.commonHintStyle, props.topHintStyle)}
              {line(props.hint, styles.hint, props.commonHintStyle, props.hintStyle)}
              {line(props.subHint, styles.hint, props.commonHintStyle, props.subHintStyle)}
              {props.tailPostfix}
            </View>
          )}
        </View>
      )}
      {props.postfix}
    </>
  );

  if (!onPress) return <View style={[styles.row, props.style]}>{content}</View>;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={() => onPress()} style={[styles.row, props.style]}>
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    width: '100%',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(0, 0, 0, 0.12)',
  },
  stretched: { flex: 1 },
  snug: { flexShrink: 1 },
  main: { fontSize: rem(1.6), lineHeight: rem(2.2), color: colors.black },
  sub: { marginTop: 2, fontSize: rem(1.3), lineHeight: rem(1.8), color: colors.grayMute },
  tail: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '55%', marginLeft: 'auto' },
  hints: { flexShrink: 1, alignItems: 'flex-end', alignSelf: 'flex-end' },
  hint: { fontSize: rem(1.2), lineHeight: rem(1.7), color: colors.grayMute, textAlign: 'right' },
});
