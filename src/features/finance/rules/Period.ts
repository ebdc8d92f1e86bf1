import { DISPLAY_DASH_DATE_FORMAT } from '@/helpers/dates';
import { readDate } from './dates';

/** A payout period as the server names it: a month, "0124", or a range, "2023-11-01_2023-11-15". */
export class Period {
  constructor(readonly raw: string) {}

  get isOldPeriod() {
    return readDate(this.raw, 'MMYY') !== undefined;
  }

  get formatPeriod() {
    const month = readDate(this.raw, 'MMYY');
    return month ? this.capitalizeFirstLetter(month.format('MMMM[,] YYYY')) : this.formatNewPeriod();
  }

  formatNewPeriod() {
    const [start, end] = this.raw.split('_').map((day) => readDate(day, DISPLAY_DASH_DATE_FORMAT)?.format('DD MMMM YYYY'));
    return start && end ? `С ${start} по ${end}` : this.raw;
  }

  capitalizeFirstLetter(text: string) {
    return text.charAt(0).toUpperCase() + text.slice(1);
  }
}
