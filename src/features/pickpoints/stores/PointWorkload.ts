import { runInAction } from 'mobx';
import { requests } from '@/api/requests';
import { track } from '@/stores/track';

/** What the workload screen shows of one point. */
export class PointWorkload {
  loading = true;
  /** Goods ordered to the point today. */
  value = 0;
  /** The point's delivery limit for the day. */
  maxValue = 0;
  #lastLoad = 0;

  constructor(readonly pickPointId: number) {
    track(this, PointWorkload);
  }

  async load(): Promise<void> {
    const load = ++this.#lastLoad;
    this.loading = true;
    const answer = await requests.getPickPointWorkload([this.pickPointId]).catch(() => undefined);
    if (load !== this.#lastLoad) return;
    const { limitDelivery = 0, workload = 0 } = answer?.data?.[0] ?? {};
    runInAction(() => {
      this.value = Math.floor((limitDelivery * workload) / 100);
      this.maxValue = limitDelivery;
      this.loading = false;
    });
  }
}
