/*
 * Serves the help texts: a stylesheet, the frequent questions, and hints with two calls that react
 * to them. The lists are built anew for each call, because some texts link to samples under the
 * caller's `origin`. A question's id is its position in the list, so moving one changes its id.
 */
import { daysAgo } from '../data/build';
import { Answer, openRoute, refuse, route } from '../route';

const STYLESHEET = `.ql-container { font: 16px/1.5 sans-serif; color: #1c1c1c; }
.ql-editor { padding: 12px 14px; overflow-wrap: break-word; }
.ql-editor p { margin: 0 0 8px; }
.ql-snow a { color: #5b21b6; }`;

/**
 * `group_ordering` places the group, and `ordering` a question within it; the ids say nothing
 * about order, as this group has the higher id and comes first.
 */
const START = { group_id: 7, group_name: 'Начало работы', group_ordering: 1 };
const GOODS = { group_id: 3, group_name: 'Приёмка и выдача', group_ordering: 2 };

/** In no order, as the real list comes. */
const questions = (origin: string) => [
  {
    ...GOODS,
    ordering: 2,
    question: 'Клиент не может показать код. Что делать?',
    answer: '<p>Найдите клиента по номеру телефона и попросите назвать код из личного кабинета.</p>',
  },
  {
    ...START,
    ordering: 2,
    question: 'Как добавить сотрудника?',
    answer: '<p>Откройте список коллег, введите номер телефона и выберите роль.</p>',
  },
  {
    ...GOODS,
    ordering: 1,
    question: 'Штрихкод не читается. Как принять товар?',
    answer: '<p>Введите код со стикера <b>вручную</b> на экране приёмки.</p>',
  },
  {
    ...START,
    ordering: 1,
    question: 'Когда придёт первая поставка?',
    answer: `<p>Обычно через два-три дня после активации пункта.</p><p>Пока ждёте, прочитайте <a href="${origin}/samples/page.html">памятку новичка</a>.</p>`,
  },
];

/**
 * The hints are not sorted by `ordering` either: the second one comes first. Its `actual_urls` is
 * JSON text inside the JSON answer, so the reader has to parse it separately.
 */
const hints = (origin: string) => [
  { id: 1, ordering: 2, hint_type_id: 'HINT_RETURN', theme: 'Возвраты', message: '<p>Закройте коробку до приезда водителя.</p>' },
  {
    id: 2,
    ordering: 1,
    hint_type_id: 'HINT_ACCEPTANCE',
    theme: 'Быстрая приёмка',
    message: '<p>Включите озвучивание ячеек, чтобы не смотреть на экран.</p>',
    actual_urls: JSON.stringify([`${origin}/samples/photo.png`, `${origin}/samples/video.mp4`]),
  },
  { id: 3, ordering: 3, hint_type_id: 'HINT_RATING', theme: 'Рейтинг', message: '<p>Читайте отзывы: они влияют на тариф.</p>' },
];

/**
 * Shared by closing and grading. Both answer true for a known hint id; `refuse` runs only when
 * `some` finds none.
 */
const storeMark = ({ body, origin }: { body: { id: number }; origin: string }) => ({
  data: hints(origin).some(({ id }) => id === body.id) || refuse(404, 'Подсказка не найдена'),
});

/** Frequently asked questions and hints. */
export const help = [
  openRoute('GET main /assets/quill-styles/quill.snow.css', () => new Answer(200, STYLESHEET, 'text/css')),
  route('GET base /api/v2/faq/list', ({ origin }) => ({
    data: questions(origin).map((entry, place) => ({ id: place + 1, created: daysAgo(90), updated: daysAgo(30), deleted: null, ...entry })),
  })),
  route('GET base /api/v2/hints/list', ({ origin }) => ({ data: hints(origin) })),
  route('POST base /api/v2/hints/close', storeMark),
  route('POST base /api/v2/hints/grade', storeMark),
];
