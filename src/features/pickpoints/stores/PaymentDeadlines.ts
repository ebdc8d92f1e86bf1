import { runInAction } from 'mobx';
import { requests } from '@/api/requests';
import { track } from '@/stores/track';

/** Until when each order can be paid. Kept here, because the list reuses its rows and each scroll would ask again. */
export class PaymentDeadlines {
  deadlines = new Map<number, number>();
  /** Order id → the last change of the order at which its time was asked for. */
  readonly #asked = new Map<number, string>();

  constructor() {
    track(this, PaymentDeadlines);
  }

  /** 0 while the time is not known. */
  secondsLeft(orderId: number): number {
    return Math.max(0, Math.ceil(((this.deadlines.get(orderId) ?? 0) - Date.now()) / 1000));
  }

  /** Asks again only after a failure or a change of the order. */
  async load(orderId: number, lastChange: string): Promise<void> {
    if (this.#asked.get(orderId) === lastChange) return;
    this.#asked.set(orderId, lastChange);
    const answer = await requests.getOrderRemovalTime(orderId).catch(() => undefined);
    if (!answer) this.#asked.delete(orderId);
    else if (!answer.timeRemaining) return;
    runInAction(() => this.deadlines.set(orderId, Date.now() + (answer?.timeRemaining?.seconds ?? 0) * 1000));
  }
}
