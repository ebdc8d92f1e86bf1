import { StyleSheet, View } from 'react-native';
import { AppText } from '../text/AppText';
import { DatePicker } from './DatePicker';

export interface DateRange {
  dateFrom?: Date | null;
  dateTo?: Date | null;
}

export interface RangeDatePickerProps<Range> {
  values: Range;
  /** The two dates are not compared. */
  onChange: (values: Range) => void;
  placeholder?: string;
}

export function RangeDatePicker<Range extends DateRange>({ values, onChange, placeholder = 'Укажите дату' }: RangeDatePickerProps<Range>) {
  const field = (end: keyof DateRange) => (
    <View style={styles.half}>
      <DatePicker value={values[end]} placeholder={placeholder} onChangeDate={(date) => onChange({ ...values, [end]: date })} />
    </View>
  );
  return (
    <View style={styles.row}>
      {field('dateFrom')}
      <AppText>-</AppText>
      {field('dateTo')}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 8 },
  half: { flex: 1 },
});
