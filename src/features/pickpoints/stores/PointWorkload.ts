import { requests } from '@/api/requests';
import { reportFailure } from '@/helpers/reportFailure';
import { Latest } from '@/stores/Latest';
import { Loadable } from '@/stores/Loadable';
import { track } from '@/stores/track';

/** What the workload screen shows of one point. */
export class PointWorkload extends Loadable {
  /** Goods ordered to the point today. */
  value = 0;
  /** The point's delivery limit for the day. */
  maxValue = 0;
  readonly #latest = new Latest({ busy: this });

  constructor(readonly pickPointId: number) {
    super();
    track(this, PointWorkload);
  }

  get loadFailed() {
    return this.#latest.hasFailed;
  }

  async load(): Promise<void> {
    await this.#latest
      .load(
        () => requests.getPickPointWorkload([this.pickPointId]),
        (answer) => {
          const { limitDelivery = 0, workload = 0 } = answer.data?.[0] ?? {};
          this.value = Math.floor((limitDelivery * workload) / 100);
          this.maxValue = limitDelivery;
        },
      )
      .catch(reportFailure);
  }
}
