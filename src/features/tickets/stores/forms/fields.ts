import { REQUEST_STATUS } from '@/stores/enums';
import type { Order } from '@/stores/orders/Order';

export type Option<Value = number> = { value: Value; label: string };

export type FieldName = 'pickpoint' | 'reason' | 'description' | 'files' | 'amount' | 'link' | 'order' | 'cloudLink';

export const VISIBLE_FIELDS: readonly FieldName[] = ['pickpoint', 'reason', 'description', 'files'];

export const ONLY_VIDEO = { onlyVideo: true, type: 'video' } as const;

export const optionOf = (options: readonly Option[], wanted?: number | null) => options.find(({ value }) => value === wanted);

export const errorIf = (isWrong: unknown, text: string) => (isWrong ? [text] : []);

export const acceptedOrderOptions = (orders: readonly Order[]): Option[] =>
  orders
    .filter(({ status, deleted }) => status === REQUEST_STATUS.ORDER_ACCEPTED && !deleted)
    .map(({ id, fullAddress }) => ({ value: id, label: fullAddress }));
