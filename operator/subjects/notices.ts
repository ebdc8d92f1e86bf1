import { route } from '../route';
import type { Notice, State, User } from '../state';

const noticesOf = (state: State, user: User, source: Notice['source']) =>
  state.notices
    .filter((notice) => notice.userId === user.record.user_id && notice.source === source)
    .sort((a, b) => b.time.localeCompare(a.time));

export const notices = [
  route('GET base /api/v2/pickpoint/user/push/count-new', ({ state, user }) => ({
    total: noticesOf(state, user, 'main').filter(({ id }) => id > user.record.last_push_id).length,
  })),

  route<{ skip: number; take: number }>('POST base /api/v2/pickpoint/user/push/list', ({ state, user, body: { skip, take } }) => {
    const all = noticesOf(state, user, 'main');
    const data = all.slice(skip, skip + take).map(({ id, title, message, time }) => ({ push_id: id, title, message, created: time }));
    return { total: all.length, data };
  }),

  route<{ push_id: number }>('POST base /api/v2/pickpoint/user/push/set-last-msg', ({ user, body }) => {
    user.record.last_push_id = body.push_id;
    return { data: true };
  }),

  route('GET push /push-api/user/push/history/list', ({ state, user, query }) => {
    const all = noticesOf(state, user, 'push');
    const size = Number(query.get('page_size'));
    const skip = (Number(query.get('page')) - 1) * size;
    return { total: all.length, data: all.slice(skip, skip + size).map(({ title, message, time }) => ({ title, message, date: time })) };
  }),
];
