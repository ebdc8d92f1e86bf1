import { useState } from 'react';
import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { colors } from '@/helpers/colors';
import { getDate } from '@/helpers/dates';
import { DateChooser } from '@/platform/DateChooser';
import type { DateChooserProps } from '@/platform/DateChooser.types';
import { isAndroid } from '@/platform/os';
import { AppButton } from '../buttons/AppButton';
import { IconCalendar } from '../icons';
import { AppModal } from '../sheets/AppModal';
import { AppText } from '../text/AppText';
import { fieldStyles } from './fieldStyles';

export interface DatePickerProps extends Pick<DateChooserProps, 'minimumDate' | 'maximumDate' | 'locale'> {
  /** Read once: afterwards the field keeps its own date. */
  value?: Date | null;
  placeholder?: string;
  onChangeDate: (date: Date) => void;
}

export function DatePicker({ value, placeholder, onChangeDate, ...limits }: DatePickerProps) {
  const [applied, setApplied] = useState(value);
  /** The date in the chooser, while that is open. */
  const [draft, setDraft] = useState<Date>();
  const shown = draft ?? applied;

  const dismiss = () => setDraft(undefined);
  const apply = (date = draft) => {
    if (!date) return;
    setApplied(date);
    dismiss();
    onChangeDate(date);
  };

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.7}
        onPress={() => setDraft(shown ?? new Date())}
        style={[fieldStyles.box, styles.field]}
      >
        <AppText selectable={false} numberOfLines={shown ? 1 : 2} style={[fieldStyles.text, styles.text, !shown && styles.placeholder]}>
          {shown ? getDate(shown, false) : placeholder}
        </AppText>
        <Image source={IconCalendar} style={styles.icon} />
      </TouchableOpacity>
      {isAndroid ? (
        draft && <DateChooser {...limits} value={draft} onPick={apply} onDismiss={dismiss} />
      ) : (
        <AppModal
          isVisible={!!draft}
          propagateSwipe
          onSwipeComplete={() => apply()}
          actions={<AppButton type="secondary" size="full" title="Применить" onPress={() => apply()} />}
        >
          {shown && <DateChooser {...limits} value={shown} onPick={(date) => draft && setDraft(date)} onDismiss={dismiss} />}
        </AppModal>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12 },
  text: { flexShrink: 1 },
  placeholder: { color: colors.grayMute },
  icon: { width: 22, height: 22, marginLeft: 'auto' },
});
