import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem, type FromItemProps } from '@/Components/inputs/FromItem';

export const SNILS_MASK = '999-999-999 99';

interface Props extends Pick<FromItemProps, 'disable' | 'style'> {
  showSnils?: boolean;
  snils?: string;
  /** Gets the text with its dashes and its blank. */
  setSnils: (text: string) => void;
  required?: boolean;
}

export function SnilsFormItem({ showSnils, snils, setSnils, disable, required, style }: Props) {
  if (!showSnils) return null;
  return (
    <FromItem label={required ? 'СНИЛС*' : 'СНИЛС (необязательно)'} disable={disable} style={style}>
      <AppTextInput keyboardType="numeric" mask={SNILS_MASK} value={snils} onChangeText={setSnils} />
    </FromItem>
  );
}
