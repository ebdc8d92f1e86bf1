import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { QuestionButton } from '../buttons/QuestionButton';
import { rem } from '../theme';
import { AppText } from './AppText';

export interface LabelProps {
  children?: ReactNode;
  focused?: boolean;
  disable?: boolean;
  questionTitle?: string;
  questionMassage?: string;
  link?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  styleQuestion?: StyleProp<ViewStyle>;
}

export function Label({ children, focused, disable, questionTitle, questionMassage, link, style, textStyle, styleQuestion }: LabelProps) {
  return (
    <View style={[styles.row, Boolean(link) && styles.wrapping, style]}>
      <AppText bold style={[styles.text, focused && styles.focused, disable && styles.disabled, textStyle]}>
        {children}
      </AppText>
      {Boolean(questionTitle || questionMassage) && (
        <QuestionButton title={questionTitle} massage={questionMassage} link={link} style={styleQuestion} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 8, rowGap: 4 },
  // A link may take a line of its own; the small icon stays beside a long label.
  wrapping: { flexWrap: 'wrap' },
  text: { flexShrink: 1, fontSize: rem(1.4), color: colors.black },
  focused: { color: colors.primary },
  disabled: { opacity: 0.2 },
});
