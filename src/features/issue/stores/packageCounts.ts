import type { BuyerId, PackageCounts, PackageRecord } from '@/api/requests/goods.types';
import { sizeToCountMap } from '@/features/goods/shared/constants';

export type PackagesState = Required<PackageCounts>;
export type PackageCountKey = keyof PackagesState;
export type PackageRow = { type?: string; count: number };
export type PackagesEntry = { userId: BuyerId | null; packagesCounts: PackagesState };

export const DEFAULT_PACKAGES_STATE: Readonly<PackagesState> = {
  largePackageCount: 0,
  mediumPackageCount: 0,
  smallPackageCount: 0,
  xSmallPackageCount: 0,
};

export const PACKAGE_COUNT_KEYS = Object.keys(DEFAULT_PACKAGES_STATE) as PackageCountKey[];

/** A size without a row counts zero. */
export function countsOfRows(rows: readonly PackageRow[]): PackagesState {
  const counts = { ...DEFAULT_PACKAGES_STATE };
  for (const key of PACKAGE_COUNT_KEYS) for (const row of rows) if (row.type === key) counts[key] = row.count;
  return counts;
}

export const totalCount = (counts: PackagesState) => PACKAGE_COUNT_KEYS.reduce((total, key) => total + counts[key], 0);

export const countKeyOf = (size: string) => (sizeToCountMap as Partial<Record<string, PackageCountKey>>)[size];

/** A count whose size is not on sale gives no line. */
export const packageLinesOf = (counts: PackagesState, types: readonly PackageRecord[]) =>
  PACKAGE_COUNT_KEYS.flatMap((key) => {
    const type = types.find(({ size }) => countKeyOf(size) === key);
    return type && counts[key] > 0 ? [{ type, count: counts[key] }] : [];
  });

/** An entry of zeros means the same as none, and one per buyer would pile up for ever. */
export const withoutEmpty = (entries: readonly PackagesEntry[]) =>
  entries.filter((entry) => entry?.packagesCounts && totalCount(entry.packagesCounts) > 0);
