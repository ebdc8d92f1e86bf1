import dayjs from 'dayjs';
import type { DateChooserProps } from './DateChooser.types';

const dayOf = (date?: Date) => date && dayjs(date).format('YYYY-MM-DD');
const style = { alignSelf: 'stretch', padding: 14, border: '1px solid #D5D5D5', borderRadius: 8, font: '18px Roboto' };

export function DateChooser({ value, minimumDate, maximumDate, onPick }: DateChooserProps) {
  const pick = ({ valueAsDate: day, validity }: HTMLInputElement) => {
    if (!day || !validity.valid) return;
    // The input counts in UTC; the time of day stays, as it does on a phone.
    const date = new Date(value);
    date.setFullYear(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate());
    onPick(date);
  };
  return (
    <input
      type="date"
      aria-label="Дата"
      defaultValue={dayOf(value)}
      // A year that is still being typed is no choice yet.
      min={dayOf(minimumDate) ?? '1000-01-01'}
      max={dayOf(maximumDate) ?? '9999-12-31'}
      onChange={({ target }) => pick(target)}
      style={style}
    />
  );
}
