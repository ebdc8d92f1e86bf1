import DateTimePicker from '@react-native-community/datetimepicker';
import { useLayoutEffect, useRef, useState } from 'react';
import type { DateChooserProps } from './DateChooser.types';
import { isIOS } from './os';

const look = isIOS ? ({ display: 'spinner', textColor: '#000000' } as const) : {};

export function DateChooser({ onPick, onDismiss, locale = 'ru-RU', ...rest }: DateChooserProps) {
  const latest = useRef({ onPick, onDismiss });
  useLayoutEffect(() => {
    latest.current = { onPick, onDismiss };
  });
  // Android opens its dialog anew whenever a listener changes, which undoes the user's choice.
  const [listeners] = useState(() => ({
    onValueChange: (_event: unknown, date: Date) => latest.current.onPick(date),
    onDismiss: () => latest.current.onDismiss(),
  }));
  return <DateTimePicker {...rest} {...look} {...listeners} locale={locale} />;
}
