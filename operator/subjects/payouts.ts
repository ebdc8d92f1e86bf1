import { daysAgo } from '../data/build';
import { routeOfTokenPoint } from '../route';

const day = (age: number) => daysAgo(age).slice(0, 10);

export const payouts = [
  // The balance ticket asks with the token of the point chosen in its form.
  routeOfTokenPoint('GET base /api/v3/mobile/payments', ({ point }) => ({
    currency: '₽',
    data: [1, 2, 3, 4, 5].map((week) => ({
      period: `${day(7 * week + 6)}_${day(7 * week)}`,
      sum: 40_000 + 1000 * point.record.id + 350 * week,
      pickpoints: [],
    })),
  })),
];
