import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AppTextInput, type AppTextInputProps } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';
import { colors } from '@/helpers/colors';
import type { ErrorDescriptor } from '@/helpers/validation';

export interface TextRowProps extends Omit<AppTextInputProps, 'value'> {
  label?: string;
  /** A function, so that a key press redraws this row and not the whole form. */
  read: () => string | undefined;
  hints?: (text: string) => ErrorDescriptor[];
}

export const TextRow = observer(function TextRow({ label, read, hints, readonly, ...input }: TextRowProps) {
  const text = read() ?? '';
  return (
    <FromItem label={label} readonly={readonly} valid={hints?.(text)}>
      <AppTextInput {...input} value={text} style={readonly && styles.locked} />
    </FromItem>
  );
});

const styles = StyleSheet.create({ locked: { backgroundColor: colors.grayBackground } });
