import type { FoundGoodsRecord } from '@/api/requests/boxes.types';

/** The item's keys and those of its product as one set; the product's win. */
export const flatGoods = ({ good }: FoundGoodsRecord) => ({ ...good, ...good.info });

export type FlatGoods = ReturnType<typeof flatGoods>;

/** The addresses in the JSON text of a claim; none when it cannot be read. */
export function claimFiles(files: string | null | undefined): string[] {
  try {
    const list: unknown = JSON.parse(files ?? '');
    return Array.isArray(list) ? list.filter((address) => typeof address === 'string') : [];
  } catch {
    return [];
  }
}
