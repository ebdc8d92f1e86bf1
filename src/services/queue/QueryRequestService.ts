import { isAxiosError } from 'axios';
import { requests } from '@/api/requests';
import { getAccessToken } from '@/api/tokens';
import { backgroundInterval, backgroundTimeout, type Timer } from '@/helpers/timers';
import { db } from '@/storage/database';
import { logger } from '@/storage/loggers';
import type { QueryRequestItem } from '@/storage/records';
import type { RootStore } from '@/stores/RootStore';
import { countFailure, createQueryRequestItem, type QueuedAction } from './item';
import { findReplay } from './replay';

const PAUSE_BETWEEN_PASSES_MS = 5000;
const SNAPSHOT_PERIOD_MS = 10 * 60 * 1000;

const ignore = () => {};
const log = ({ id }: QueryRequestItem, text: string, payload?: unknown) => logger.log({ group: id, text, payload });

/** Keeps actions that were done without the server, and sends them later: one per pass, each with a token of its own point. */
export class QueryRequestService {
  readonly #cachedTokens = new Map<number, string | undefined>();
  readonly #snapshotTimer = backgroundInterval(() => void this.postQueueSnapshot(), SNAPSHOT_PERIOD_MS);
  #passTimer?: Timer;
  #isEnded = false;

  constructor(readonly rootStore: RootStore) {
    this.schedulePass();
  }

  push(action: QueuedAction) {
    return db.queries.add(createQueryRequestItem(action));
  }

  async postQueueSnapshot() {
    try {
      const items = await db.queries.toArray();
      if (!items[0] || this.#isEnded) return;
      await requests.postQueueSnapshot({ count: items.length, data: JSON.stringify(items), pickpointId: items[0].pickPointId });
    } catch {}
  }

  async doProcessing() {
    const item = await this.nextItem();
    if (!item || !(await getAccessToken()).token || this.#isEnded) return;
    log(item, 'Обрабатываем элемент очереди', item);

    const { requestIdToSkip } = this.rootStore.appSettings.queueRequestService;
    if (requestIdToSkip !== undefined && String(requestIdToSkip) === String(item.id)) {
      log(item, 'Элемент очереди удаляется из за того что помечен на удаление с сервера', item);
      return db.queries.delete(item.id);
    }

    try {
      await this.executeRequestMethod(item.pickPointId, (token) => this.send(item, token));
    } catch (error) {
      // A sign-out has cut the attempt short, which says nothing about the item.
      if (this.#isEnded) return;
      return this.noteFailure(item, error instanceof Error ? error.message : String(error));
    }
    log(item, 'Запрос для элемента очереди успешно выполнен');
    await db.queries.delete(item.id);
  }

  dispose() {
    this.#isEnded = true;
    clearTimeout(this.#passTimer);
    clearInterval(this.#snapshotTimer);
  }

  /** The only way into a pass, and taken only when the one before has ended: passes never overlap. */
  private schedulePass() {
    this.#passTimer = backgroundTimeout(async () => {
      await this.doProcessing().catch(ignore);
      if (!this.#isEnded) this.schedulePass();
    }, PAUSE_BETWEEN_PASSES_MS);
  }

  /** Items that have never failed go first. Once all have failed, this opens the next round and gives none. */
  private async nextItem() {
    const items = await db.queries.orderBy('created').toArray();
    const waiting = items.filter(({ skip }) => skip !== true);
    if (items.length && !waiting.length) await db.queries.bulkPut(items.map((item) => ({ ...item, skip: false, version: 'old' })));
    return waiting.find(({ version }) => version === 'new') ?? waiting[0];
  }

  private async send(item: QueryRequestItem, pointToken: string | undefined) {
    if (this.#isEnded) throw new Error('The session has ended');
    const replay = findReplay(this.rootStore, item);
    log(item, 'Получили методанные для элемента очереди', { operation: replay?.name });
    await replay?.send(pointToken);
  }

  private async executeRequestMethod(pickPointId: number, request: (token: string | undefined) => Promise<void>) {
    const cached = this.#cachedTokens.get(pickPointId);
    if (this.rootStore.appStore.userFlags.userIsEnabledFlagNoSwitchMobile) return request(cached);
    try {
      if (cached) return await request(cached);
    } catch (error) {
      if (!isAxiosError(error) || error.response?.status !== 401) throw error;
    }
    return request(await this.updateCachedToken(pickPointId));
  }

  /** The session's own tokens stay as they are. */
  private async updateCachedToken(pickPointId: number) {
    const token = (await requests.selectPickPoint({ pickPointId }))?.access?.token;
    this.#cachedTokens.set(pickPointId, token);
    return token;
  }

  /** An alert that does not arrive leaves the item as it was, so its next failure alerts again. */
  private async noteFailure(item: QueryRequestItem, errorMessage: string) {
    log(item, 'Ошибка запроса выполнения элемента очереди', { errorMessage });
    const { counter, alertReason } = countFailure(item.failedAttemptsCounter, errorMessage);
    if (alertReason) {
      await requests.postAlert(JSON.stringify({ alertReason, item: { ...item, failedAttemptsCounter: counter } }));
      counter.isPushed = true;
    }
    await db.queries.update(item.id, { failedAttemptsCounter: counter, skip: true, version: 'old' });
  }
}
