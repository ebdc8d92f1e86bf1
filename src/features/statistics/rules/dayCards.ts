import dayjs from 'dayjs';
import type { UpcomingDeliveryRecord } from '@/api/requests/finance.types';
import { convertKeysToCamelCase } from '@/helpers/camelCase';
import { getDate } from '@/helpers/dates';

export type DayKey = 'today' | 'tomorrow';

export interface Delivery {
  deliveryId: number | string;
  predictedUnloadDt: { seconds: number };
  unloadDate?: { seconds: number } | null;
  roundGoodsCount?: number;
  tares?: unknown[];
}

export interface DayCard {
  key: DayKey;
  labelDate: string;
  date: number;
  amountOfDeliveries: number;
  amountOfBoxes: number;
  amountOfBarCodes: number;
  /** The delivered totals are absent until a delivery of the day has been unloaded. */
  deliveredAmountOfDeliveries?: number;
  deliveredAmountOfBoxes?: number;
  deliveredAmountOfBarCodes?: number;
  list: Delivery[];
}

const WEEKDAYS = ['вс', 'пн', 'вт', 'ср', 'чт', 'пт', 'сб'];

export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export function getLabelDate(key: DayKey, seconds: number): string {
  const date = new Date(seconds * 1000);
  return `${key === 'today' ? 'Сегодня' : 'Завтра'}, ${capitalizeFirstLetter(WEEKDAYS[date.getDay()] ?? '')} ${getDate(date, false)}`;
}

function dayKeyOf(seconds: number, now: Date): DayKey | undefined {
  const time = dayjs.unix(seconds);
  if (time.isSame(now, 'day')) return 'today';
  return time.isSame(dayjs(now).add(1, 'day'), 'day') ? 'tomorrow' : undefined;
}

/** The cards stand in the order in which the records first name their day. */
export function buildDayCards(records: readonly UpcomingDeliveryRecord[], now = new Date()): DayCard[] {
  const cards = new Map<DayKey, DayCard>();
  for (const delivery of convertKeysToCamelCase<Delivery[]>(records)) {
    const date = delivery.predictedUnloadDt?.seconds;
    const key = dayKeyOf(date, now);
    if (!key) continue;

    const labelDate = getLabelDate(key, date);
    const card = cards.get(key) ?? { key, labelDate, date, amountOfDeliveries: 0, amountOfBoxes: 0, amountOfBarCodes: 0, list: [] };
    cards.set(key, card);
    const boxes = delivery.tares?.length ?? 0;
    const codes = delivery.roundGoodsCount ?? 0;
    card.date = date;
    card.list.push(delivery);
    card.amountOfDeliveries++;
    card.amountOfBoxes += boxes;
    card.amountOfBarCodes += codes;
    if (!delivery.unloadDate) continue;
    card.deliveredAmountOfDeliveries = (card.deliveredAmountOfDeliveries ?? 0) + 1;
    card.deliveredAmountOfBoxes = (card.deliveredAmountOfBoxes ?? 0) + boxes;
    card.deliveredAmountOfBarCodes = (card.deliveredAmountOfBarCodes ?? 0) + codes;
  }
  return [...cards.values()];
}
