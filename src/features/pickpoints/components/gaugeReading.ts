/** Both bounds belong to the range. */
export type GaugeRange = { from?: number; to?: number; color: string };

const LABEL_FITS_FROM = 9;

const holds = ({ from, to }: GaugeRange, percent: number) =>
  (from ?? to) !== undefined && percent >= (from ?? percent) && percent <= (to ?? percent);

export function gaugeReading(value: number, maxValue: number, ranges: readonly GaugeRange[]) {
  const exact = (value * 100) / (maxValue || 1);
  const percent = Math.round(exact);
  return {
    percent,
    filled: Math.min(exact, 100),
    color: ranges.find((range) => holds(range, percent))?.color ?? 'black',
    isLabelInside: percent >= LABEL_FITS_FROM,
  };
}
