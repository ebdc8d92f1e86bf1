import { formatNumber } from '@/helpers/format';

export interface ChartSeries {
  data: readonly number[];
  color?: (opacity: number) => string;
  /** Not drawn: its values only stretch the vertical scale. */
  isHidden?: boolean;
}

export interface Point {
  x: number;
  y: number;
}

const GROUPED_BELOW = 10_000_000;
/** On so short a scale a dropped fraction is a wrong figure: a rating of 4.8 is not 4. */
const EXACT_BELOW = 10;

/** How the vertical axis writes its values, and how far from the axis they stand. */
export function axisRule(datasets: readonly ChartSeries[], offset: number): { format: (value: number) => string; offset: number } {
  if (valueRange(datasets).every((end) => Math.abs(end) < EXACT_BELOW)) return { format: (value) => formatNumber(value, false), offset };
  const whole = (value: number) => Math.trunc(Number(value.toFixed(2)));
  const plain = (value: number) => String(whole(value));
  const [only, second] = datasets;
  if (!only || second) return { format: plain, offset };
  const largest = Math.max(...only.data);
  return largest >= 0 && largest < GROUPED_BELOW
    ? { format: (value) => formatNumber(whole(value), false), offset }
    : { format: plain, offset: 0 };
}

/** The values at the bottom and the top of the plot. A level line stands against zero, since it has no height of its own. */
export function valueRange(datasets: readonly ChartSeries[]): [low: number, high: number] {
  const values = datasets.flatMap(({ data }) => data).filter(Number.isFinite);
  const [low, high] = [Math.min(...values), Math.max(...values)];
  if (low < high) return [low, high];
  const level = values[0] ?? 0;
  return level < 0 ? [level, 0] : [0, level || 1];
}

/** Level at every point, so the curve never swings past a value. */
export function smoothPath(points: readonly Point[]): string {
  return points
    .map(({ x, y }, index) => {
      const last = points[index - 1];
      if (!last) return `M${x},${y}`;
      const middle = (last.x + x) / 2;
      return `C${middle},${last.y} ${middle},${y} ${x},${y}`;
    })
    .join(' ');
}
