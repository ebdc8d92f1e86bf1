import { refuse, route } from '../route';
import type { PackageOrder } from '../state';

const COUNTS = ['x_small_package_count', 'small_package_count', 'medium_package_count', 'large_package_count'] as const;

export const packages = [
  route('GET core /packages/v1/info', ({ state }) => ({ data: state.packageTypes })),

  route<PackageOrder>('POST core /packages/v1/order', ({ state, body }) => {
    const counts = COUNTS.map((key) => body[key]);
    if (!body.buyer_sid || !body.order_uid) refuse(400, 'Не указан покупатель или номер заказа');
    if (!counts.every((count) => Number.isInteger(count) && count >= 0) || !counts.some(Boolean)) refuse(400, 'Неверное число пакетов');
    // An order that comes twice is charged once.
    if (!state.packageOrders.has(body.order_uid)) state.packageOrders.set(body.order_uid, body);
    return {};
  }),
];
