/*
 * Appends notices to the state's common list, cycling through five texts, and moves the user's
 * read mark along with the `main` ones.
 */
import { type Notice, nextId, type State, type User } from '../state';
import { daysAgo } from './build';

/**
 * Picked by `n % 5`: the fifth notice takes the first text and reads №4005 with 5 + 5 % 7 = 10
 * boxes.
 */
const TEXTS = [
  (n: number) => ({ title: `Поставка №${4000 + n}`, message: `Машина выехала со склада. В поставке коробок: ${5 + (n % 7)}.` }),
  () => ({ title: 'Истекает срок хранения', message: 'Соберите невостребованные товары в возвратную коробку до приезда водителя.' }),
  () => ({ title: 'Ответ поддержки', message: 'По вашему обращению пришёл ответ.' }),
  () => ({ title: 'Новый урок', message: 'Как принимать возвраты без ошибок: [открыть урок](https://example.com/lessons/returns)' }),
  () => ({ title: 'Отзыв клиента', message: 'Клиент оценил работу пункта на 5. Спасибо, что вы с нами!' }),
];

/** One notice every nine hours, the newest last, of which the user has read all but `unread`. */
export function addNotices(state: State, user: User, source: Notice['source'], count: number, unread = 0) {
  for (let n = 1; n <= count; n++) {
    const id = nextId(state);
    const text = TEXTS[n % TEXTS.length]?.(n) ?? { title: '', message: '' };
    state.notices.push({
      id,
      userId: user.record.user_id,
      source,
      time: daysAgo((count - n) * 0.375 + (source === 'main' ? 0.02 : 0.2)),
      ...text,
    });
    // The mark ends on the last read notice, as ids are taken in the order of the loop. With
    // `unread` equal to `count` it is not touched at all.
    if (source === 'main' && n <= count - unread) user.record.last_push_id = id;
  }
}
