import { requests } from '@/api/requests';
import { BaseStore } from '@/stores/BaseStore';
import { track } from '@/stores/track';

/** A box that came back to the point. */
export class ReturnedBox {
  private constructor(
    readonly id: number,
    readonly record: object,
  ) {}

  static create(sequenceNumber: number, record: object) {
    return new ReturnedBox(sequenceNumber, record);
  }
}

export class ReturnedBoxStore extends BaseStore<ReturnedBox> {
  constructor() {
    super();
    track(this, ReturnedBoxStore);
  }

  /** Takes the code without its prefix. Null when nothing was registered. */
  async scanReturnedBox(code: string): Promise<ReturnedBox | null> {
    const record = (await requests.scanReturnedBox(code))?.box?.[0];
    if (!record) return null;
    const box = ReturnedBox.create(this.size + 1, record);
    this.putEntity(box);
    return box;
  }
}
