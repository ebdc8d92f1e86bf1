import dayjs, { type Dayjs } from 'dayjs';
import type { Point } from '../state';

const DAYS_KEPT = 90;
const MINUTES_TO_ACCEPT = 120;

/** For each box what its codes earned, in roubles. A late code costs money. */
const DELIVERIES = [
  {
    type: 'ACCEPT_STAT_DAY',
    name: 'Дневная поставка',
    hour: 11,
    boxes: [
      [5, 5, 5, 2.5],
      [5, -12.5, 0, -20],
      [0, 0],
      [5, 5, 5],
    ],
  },
  {
    type: 'ACCEPT_STAT_NIGHT',
    name: 'Ночная поставка',
    hour: 3,
    boxes: [
      [-15, 5, -15],
      [5, 0, 5],
    ],
  },
  { type: 'ACCEPT_STAT_MIDDLE', name: 'Промежуточная поставка', hour: 7, boxes: [[5, 5, 5, 5, 0]] },
];

/** What was accepted at a point on a day. Every level of the statistics is summed from this, so they all agree. */
export function deliveriesOf(point: Point, day: Dayjs) {
  const age = dayjs().startOf('day').diff(day.startOf('day'), 'day');
  if (!(age >= 0 && age <= DAYS_KEPT)) return [];
  // The first point has everything today; other days and points have less.
  const missing = (age + point.record.id - 1) % DELIVERIES.length;

  return DELIVERIES.slice(0, DELIVERIES.length - missing).map(({ type, name, hour, boxes }, position) => {
    const delivered = day.startOf('day').hour(hour).minute(20);
    return {
      type,
      name,
      delivered,
      acceptanceId: Number(day.format('YYYYMMDD')),
      boxes: boxes.map((balances, number) => {
        const id = 4_100_000 + day.date() * 1000 + position * 100 + number;
        const start = delivered.add(10 + number * 7, 'minute');
        const deadline = delivered.add(MINUTES_TO_ACCEPT, 'minute');
        const codes = balances.map((balance, index) => ({
          code: `${id}${100 + index}`,
          balance,
          accepted: (balance < 0 ? deadline : start).add(index + 1, 'minute'),
        }));
        return { id, start, deadline, end: dayjs(Math.max(...codes.map(({ accepted }) => +accepted))), codes };
      }),
    };
  });
}
