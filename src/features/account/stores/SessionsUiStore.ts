import { requests } from '@/api/requests';
import { showMsg } from '@/helpers/messages';
import { tryable } from '@/helpers/tryable';
import { Latest } from '@/stores/Latest';
import { Loadable, loadable } from '@/stores/Loadable';
import type { RootStore } from '@/stores/RootStore';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import type { Session, SessionId } from './Session';

const timeOf = ({ updated }: Session) => Date.parse(updated) || 0;

export class SessionsUiStore extends Loadable {
  /** Another device may be signed in by its QR code. */
  qrAuthAvailability = false;
  readonly #loads = new Latest({ busy: this });
  /** Busy while one session or all the others are being ended. */
  readonly #ending = new Loadable();

  setQrAuthAvailability = setter(this, 'qrAuthAvailability');

  constructor(readonly rootStore: RootStore) {
    super();
    track(this, SessionsUiStore);
  }

  get entityStore() {
    return this.rootStore.sessionsStore;
  }

  /** The current one first, then the newest. */
  get sessions() {
    return [...this.entityStore.sessions].sort((a, b) => Number(b.isActual) - Number(a.isActual) || timeOf(b) - timeOf(a));
  }

  get activeSession() {
    return this.sessions.find(({ isActual }) => isActual);
  }

  get otherSessions() {
    return this.sessions.filter(({ isActual }) => !isActual);
  }

  get disableBtn() {
    return this.#ending.loading || this.otherSessions.length === 0;
  }

  async getQrAuthFlag() {
    const answer = await requests.checkQrAuthAvailability().catch(() => undefined);
    this.setQrAuthAvailability(Boolean(answer?.data?.common_is_enabled_flag_qr_auth_enabled));
  }

  /** Never fails: the list stays as it was. */
  async loadSessions() {
    await this.#loads.load(async () => {
      await this.getQrAuthFlag();
      await tryable(this.entityStore.loadList());
    });
  }

  completeSession(sessionId: SessionId) {
    return this.#end(() => this.entityStore.completeSession(sessionId), 'Сессия удалена!');
  }

  completeOtherSession(sessionId: SessionId) {
    return this.#end(() => this.entityStore.completeOtherSession(sessionId), 'Сессии удалены!');
  }

  async #end(send: () => Promise<boolean>, message: string) {
    if (await loadable(this.#ending, () => tryable(send()))) showMsg({ message, type: 'success' });
  }
}
