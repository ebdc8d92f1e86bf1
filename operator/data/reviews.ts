/*
 * Builds a point's latest 150 reviews anew at each call and stores none of them. The texts come
 * from a fixed list, while the employee and the right to challenge are read from the state, so
 * they follow changes in staff and tickets.
 */
import type { Point, State } from '../state';
import { daysAgo } from './build';
import { peopleOf, roleOn } from './staff';
import { ticketsOf } from './tickets';

type Review = { stars: number; reasons: number[]; comment: string; photos?: number; is_user_employee?: boolean };

const CONTENT: Review = { stars: 5, reasons: [], comment: '' };
const REVIEWS: Review[] = [
  {
    stars: 2,
    reasons: [320, 321],
    comment: 'Ждала двадцать минут, хотя передо мной никого не было. Заказ долго искали на складе.',
    photos: 3,
  },
  { stars: 5, reasons: [], comment: 'Всё быстро, спасибо!' },
  { stars: 5, reasons: [], comment: '', is_user_employee: true },
  { stars: 1, reasons: [322], comment: 'Не было пакетов, несла всё в руках' },
  { stars: 4, reasons: [319], comment: '' },
  { stars: 5, reasons: [], comment: 'Чисто, светло, удобные примерочные.', photos: 1 },
  { stars: 3, reasons: [321], comment: 'Вечером большая очередь' },
  { stars: 5, reasons: [], comment: '' },
];
const LAST_BUYERS = 150;

/** Newest first. Each point begins at another place of the list; past the first round all buyers are content. */
export function reviewsOf(state: State, point: Point, origin: string) {
  // The id shifts the start of the list: point 1 begins with the first entry, point 2 with the
  // second, and its eighth review wraps around to the first.
  const { id } = point.record;
  const employee = peopleOf(state, point).find((user) => roleOn(user, point)?.permission === 'PERM_EMPLOYEE');
  // Tickets refer to a review by the id computed below, so that formula has to stay the same in
  // both places. The fourth review of point 2 is 2003, and a ticket with that `score_id` ends its
  // `can_be_challenged`.
  const disputed = new Set([...ticketsOf(state).values()].map(({ sent }) => sent.score_id));
  return Array.from({ length: LAST_BUYERS }, (_, place) => {
    // `photos` is only a count here and is split off, because the result needs a list of addresses
    // under that name.
    const { photos = 0, ...review } = REVIEWS[(place + id - 1) % REVIEWS.length] ?? CONTENT;
    // True for the first eight places. Later reviews weigh half, show no photos and cannot be
    // challenged.
    const isTold = place < REVIEWS.length;
    return {
      ...(isTold ? review : CONTENT),
      id: id * 1000 + place,
      weight: isTold ? 1 : 0.5,
      rate_dt: daysAgo(Math.floor(place / 3)),
      photos: Array.from({ length: isTold ? photos : 0 }, (_photo, number) => `${origin}/samples/photo.png?${number}`),
      employee_id: employee?.record.user_id ?? null,
      goods: [{ id: 5000 + place, name: 'Футболка хлопковая', price: 890 }],
      can_be_challenged: isTold && review.stars < 5 && !disputed.has(id * 1000 + place),
      can_be_auto_closed: review.stars === 1,
    };
  });
}
