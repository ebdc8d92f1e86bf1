const UNRATED = '#000';
const HIGHEST = 5;

/** Each band begins at its number. */
const BANDS = [
  [4.6, '#2D9400'],
  [3.6, '#6CD240'],
  [2.6, '#FFCA00'],
  [1.6, '#FF9A00'],
  [1.1, '#FE0000'],
  [0, '#910000'],
] as const;

export function ratingColor(rate?: number | null): string {
  if (!rate || rate > HIGHEST) return UNRATED;
  return BANDS.find(([from]) => rate >= from)?.[1] ?? UNRATED;
}
