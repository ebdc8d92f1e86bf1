import { requests } from '@/api/requests';
import { confirmed } from '@/helpers/messages';
import { BaseStore } from '@/stores/BaseStore';
import { Latest } from '@/stores/Latest';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { Session, type SessionId } from './Session';

/** A load only adds: a session that was ended on another device stays listed until sign-out. */
export class SessionsStore extends BaseStore<Session, SessionId> {
  /** Dropped when a session is ended, or an answer still on its way would bring that session back. */
  readonly #loads = new Latest();

  constructor(readonly rootStore: RootStore) {
    super();
    track(this, SessionsStore);
  }

  get sessions() {
    return this.list;
  }

  override getKey(session: Session) {
    return session.sessionId;
  }

  async loadList() {
    await this.#loads.load(requests.getSessionsForUserRequest, ({ data }) => this.putEntity((data ?? []).map(Session.create)));
  }

  async completeSession(sessionId: SessionId): Promise<boolean> {
    if (!confirmed((await requests.deleteSession(sessionId)).success === true)) return false;
    this.#loads.drop();
    this.removeEntity(sessionId);
    return true;
  }

  /** Ends all sessions but the named one. */
  async completeOtherSession(sessionId: SessionId): Promise<boolean> {
    if (!confirmed((await requests.deleteAllOtherSessions(sessionId)).success === true)) return false;
    this.#loads.drop();
    const kept = this.getEntity(sessionId);
    if (kept) this.putEntities([kept]);
    return true;
  }
}
