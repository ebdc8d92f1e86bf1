import type { Point } from '../state';
import { type Product, productFields } from './products';

export const HANGING_KINDS = ['hold', 'add', 'expired', 'not_accepted', 'expiring'] as const;

type Row = [id: number, type: (typeof HANGING_KINDS)[number], product: Product, cell: number, ticketId?: number];

/** Of a colleague who has left: nobody who can sign in may open it. */
const FOREIGN_TICKET = 1207;

const ROWS_BY_POINT: Record<number, Row[]> = {
  1: [
    [9101, 'hold', 'headphones', 8],
    [9102, 'add', 'kettle', 14],
    [9103, 'expired', 'jacket', 31],
    [9104, 'not_accepted', 'book', 2],
    [9105, 'expired', 'sweater', 17, FOREIGN_TICKET],
  ],
  2: [
    [9201, 'expired', 'boots', 6],
    [9202, 'add', 'cream', 11],
  ],
};

/** An entry's code is `2044000` followed by its id. Its price is in kopecks. */
export const hangingGoodsOf = ({ record }: Point) =>
  (ROWS_BY_POINT[record.id] ?? []).map(([id, type, product, cell, ticket_id = 0]) => {
    const { vendor_code, price, info } = productFields(product);
    const shk = 20_440_000_000 + id;
    return { id, type, cell, ticket_id, shk, scanned_code: String(shk), vendor_code, info, price: Math.round(price * 100), currency: '₽' };
  });
