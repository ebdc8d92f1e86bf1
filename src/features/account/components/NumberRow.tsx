import { onlyDigits } from '@/helpers/format';
import { getLengthError } from '@/helpers/validation';
import { TextRow, type TextRowProps } from './TextRow';

interface Props extends Omit<TextRowProps, 'maxLength'> {
  length?: number;
  /** Takes away what is no part of the number. */
  clean?: (text: string) => string;
}

/** A row for a number of a known length. An input's own `maxLength` would count blanks and hyphens, and cut the end of a pasted number. */
export function NumberRow({ length = Number.POSITIVE_INFINITY, clean = onlyDigits, onChangeText, ...row }: Props) {
  const change = (typed: string) => {
    const old = row.read() ?? '';
    const number = clean(typed);
    // One more digit in the middle of a full row would push out the last.
    const isOneTooMany = old.length >= length && number.length > old.length;
    if (number !== old && !isOneTooMany) onChangeText?.(number.slice(0, length));
  };
  return <TextRow keyboardType="numeric" hints={(text) => getLengthError(text, length)} {...row} onChangeText={change} />;
}
