import type { Point } from '../state';
import { type Product, productFields, products } from './products';

const SIGNS: Record<string, string> = { KZ: '₸', BY: 'Br', AM: '֏', GE: '₾' };

export const currencyOf = (country: unknown) => SIGNS[String(country)] ?? '₽';

export const times = <T>(count: number, make: (place: number) => T) => Array.from({ length: count }, (_, place) => make(place));

/** An item that money was held or paid for. The same point and number always give the same item. */
export function chargedItem({ record }: Point, number: number) {
  const shk = 18_400_000_000 + record.id * 1_000_000 + number * 137;
  return { ...productFields(products[number % products.length] as Product), shk };
}

/** `place` is the row under «Брак», newest first. */
export const defectiveItem = (point: Point, place: number) => chargedItem(point, 100 + place);

/** `place` is the row under «Подмены». */
export const replacedItem = (point: Point, place: number) => chargedItem(point, 200 + point.record.id + place);
