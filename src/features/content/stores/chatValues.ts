import dayjs from 'dayjs';
import { parseDate } from '@/helpers/dates';
import { onlyDigits } from '@/helpers/format';
import { BOX_PREFIX } from '@/stores/enums';
import type { ActionsHistory } from './ChatBotActions';

export const CHAT_DATE_FORMAT = 'DD.MM.YY/HH.mm';
const DATE_ENTRY_ID = 147;

/** What the bot gets for a typed or scanned text: of a box's code, only its number. */
export function valueOfText(text: string): string | undefined {
  if (text.startsWith(BOX_PREFIX)) return onlyDigits(text);
  return text.includes('$') ? text.split(':').at(-2) : text;
}

export function valueOfDate(text: string): string | undefined {
  const date = parseDate(text, CHAT_DATE_FORMAT);
  return date.isValid() ? date.toISOString() : undefined;
}

export const shownValue = ({ id, value }: Pick<ActionsHistory, 'id' | 'value'>) =>
  id === DATE_ENTRY_ID ? dayjs(value).format('DD.MM.YYYY/HH.mm') : value;

export const shownMessage = (description: string) =>
  description === 'Scan me' ? 'В разделе "Приемка", нажмите "Сканировать" и отсканируйте ШК ниже' : description;
