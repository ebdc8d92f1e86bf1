/*
 * Keeps a list of news for each state and, separately, the set of ids that have been read. The
 * list starts with 45 articles whose ids fall from 45 to 1, the digests holding 1 to 41.
 * Publishing puts an article at the front of that same list.
 */
import { kept } from '../kept';
import type { State } from '../state';
import { daysAgo } from './build';

export type Article = { id: number; title: string; content: string; date: string; hasFiles?: boolean };

/**
 * Turns the date part around: 2026-02-01 becomes 01.02.2026.
 */
const dayText = (days: number) => daysAgo(days).slice(0, 10).split('-').reverse().join('.');

const LATEST = [
  {
    title: 'Новые правила приёмки коробок',
    content:
      'Со следующей недели коробку нужно отсканировать до вскрытия, под камерой. Так расхождения подтверждаются без обращения в поддержку.\n\nРазбор с примерами: [урок о приёмке](https://example.com/lessons/boxes)',
    hasFiles: true,
  },
  { title: 'График поставок в праздничные дни', content: 'Машины приезжают по обычному расписанию, кроме первого дня праздников.' },
  { title: 'Премия за высокий рейтинг пункта', content: 'Пункты с рейтингом от 4,9 получат надбавку к тарифу за следующий месяц.' },
  { title: 'Сейф-пакеты можно заказать в приложении', content: 'Заказанные пакеты приедут с ближайшей поставкой.' },
];
/**
 * Both the digests' ids and the initial read set are built from this number, which leaves the four
 * latest articles, 42 to 45, unread.
 */
const DIGESTS = 41;

/** The newest first: a few articles, and enough weekly digests to fill a second page. */
export const newsOf = kept((): Article[] => [
  ...LATEST.map((article, place) => ({ ...article, id: DIGESTS + LATEST.length - place, date: dayText(place * 2) })),
  ...Array.from({ length: DIGESTS }, (_, place) => ({
    id: DIGESTS - place,
    title: `Главное за неделю, выпуск ${DIGESTS - place}`,
    content: 'Собрали изменения в приложении и ответы на вопросы партнёров.',
    date: dayText(9 + place * 7),
  })),
]);

/** The ids that a user has read: at first, all the digests. */
export const readNewsOf = kept(() => new Set(Array.from({ length: DIGESTS }, (_, place) => place + 1)));

/**
 * The new id is the length plus one, so the first published article gets 46. This stays unique as
 * long as articles are never removed from the list.
 */
export function publishNews(state: State, title: string, content = 'Подробности появятся позже.') {
  const news = newsOf(state);
  news.unshift({ id: news.length + 1, title, content, date: dayText(0) });
}
