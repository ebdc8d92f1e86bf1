import { reviewsOf } from '../data/reviews';
import { route } from '../route';

const DAY_MS = 86_400_000;
/** Hundredths by which the days before today lie under today's rating. */
const DIPS = [0, 1, 3, 2, 5, 4, 6, 5];

/** What buyers think of the point that the call's header names. */
export const pointRating = [
  route('GET rating /external/api/v1/feedbacks/pickpoint', ({ state, point, query, origin }) => {
    const stars = query.getAll('filter.stars').map(Number);
    const needsComment = query.get('filter.withAnswerTextOnly') === 'true';
    const data = reviewsOf(state, point, origin).filter((review) => stars.includes(review.stars) && (!needsComment || review.comment));
    return { data, total: data.length };
  }),

  route('GET rating /external/api/rating/history', ({ point: { record }, query }) => {
    const [from = 0, to = 0] = ['from', 'to'].map((edge) => Date.parse(query.get(`filter.date_${edge}`) ?? ''));
    const data = DIPS.map((dip, daysBack) => ({ dip, day: to - daysBack * DAY_MS }))
      .filter(({ day }) => day >= from)
      .map(({ dip, day }) => ({
        date: new Date(day).toISOString().slice(0, 10),
        rate: Math.round(Number(record.rate) * 100 - dip) / 100,
        region_rate: record.region_rate,
      }));
    return { data: data.reverse() };
  }),
];
