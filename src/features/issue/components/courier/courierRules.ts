import type { CourierProduct } from '@/api/requests/goods.types';
import { formatNumCurrency } from '@/helpers/format';
import type { CourierCell } from '../../stores/courierCells';

export const NOT_GIVEN = 'Не указано';

export const priceText = ({ price, price_ru, currency_id }: Pick<CourierProduct, 'price' | 'price_ru' | 'currency_id'>) =>
  `${price || price_ru || 0} ${formatNumCurrency(currency_id)}`;

export const totalText = ({ totalPrice, totalPrice_ru, currency_id }: CourierCell) =>
  priceText({ price: totalPrice, price_ru: totalPrice_ru, currency_id });

export const nameText = ({ info }: CourierProduct) => info?.name?.trim() || NOT_GIVEN;

const DOTS_IN_GROUP = 5;

/** The page's group of five, and a small dot on each side where more pages follow. */
export function visibleDots(count: number, page: number): { index: number; small: boolean }[] {
  if (count <= 1) return [];
  const before = page - (page % DOTS_IN_GROUP) - 1;
  const after = before + DOTS_IN_GROUP + 1;
  return Array.from({ length: DOTS_IN_GROUP + 2 }, (_, place) => before + place)
    .filter((index) => index >= 0 && index < count)
    .map((index) => ({ index, small: index === before || index === after }));
}
