import { deviceOf, sessionsOf } from '../data/account';
import { route } from '../route';
import type { User } from '../state';

type Named = { session_id: string };

const openSessions = (user: User) => sessionsOf(user).filter(({ active }) => active);
const sessionById = (user: User, id: string) => openSessions(user).find((session) => deviceOf(session).session_id === id);

export const sessions = [
  route('GET base /api/v2/flags/common', () => ({ data: { common_is_enabled_flag_qr_auth_enabled: true } })),

  route('GET base /api/user-sessions/show', ({ user, token }) => ({
    data: openSessions(user).map((session) => ({ ...deviceOf(session), is_active: true, is_actual: session === token.session })),
  })),

  route<Named>('POST base /api/user-sessions/delete-by-id', ({ user, body }) => {
    const session = sessionById(user, body.session_id);
    if (session) session.active = false;
    return { success: session !== undefined };
  }),

  route<Named>('POST base /api/user-sessions/delete-other', ({ user, body }) => {
    const spared = sessionById(user, body.session_id);
    if (spared) for (const session of openSessions(user)) session.active = session === spared;
    return { success: spared !== undefined };
  }),
];
