import type { FoundGoodsRecord } from '@/api/requests/boxes.types';
import { jsonList } from '@/helpers/answers';

/** The item's keys and those of its product as one set; the product's win. */
export const flatGoods = ({ good }: FoundGoodsRecord) => ({ ...good, ...good.info });

export type FlatGoods = ReturnType<typeof flatGoods>;

/** The addresses in the JSON text of a claim; none when it cannot be read. */
export const claimFiles = (files: string | null | undefined) =>
  jsonList<unknown>(files).filter((address): address is string => typeof address === 'string');
