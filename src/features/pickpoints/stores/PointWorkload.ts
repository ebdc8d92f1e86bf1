import { requests } from '@/api/requests';
import { Latest } from '@/stores/Latest';
import { track } from '@/stores/track';

/** What the workload screen shows of one point. */
export class PointWorkload {
  loading = true;
  /** Goods ordered to the point today. */
  value = 0;
  /** The point's delivery limit for the day. */
  maxValue = 0;
  readonly #latest = new Latest();

  constructor(readonly pickPointId: number) {
    track(this, PointWorkload);
  }

  async load(): Promise<void> {
    this.loading = true;
    await this.#latest.load(
      () => requests.getPickPointWorkload([this.pickPointId]).catch(() => undefined),
      (answer) => {
        const { limitDelivery = 0, workload = 0 } = answer?.data?.[0] ?? {};
        this.value = Math.floor((limitDelivery * workload) / 100);
        this.maxValue = limitDelivery;
        this.loading = false;
      },
    );
  }
}
