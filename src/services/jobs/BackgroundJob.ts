import { uuid4 } from '@/helpers/uuid';
import type { JobRecord } from '@/storage/records';

export enum BackgroundJobType {
  clearOldGoodsForAccept = 'clearOldGoodsForAccept',
  clearOldGoodsForIssue = 'clearOldGoodsForIssue',
  clearOldBuyerCodes = 'clearOldBuyerCodes',
  monitoringOldGoods = 'monitoringOldGoods',
}

export const DEFAULT_TIME_TO_CHECK = 24 * 60 * 60 * 1000;

/** The side of a job that the runner uses: it has only the stored record, never the object that was saved. */
// biome-ignore lint/complexity/noStaticOnlyClass: the job classes override these
export abstract class BaseBackgroundJob {
  static async execute(_record: JobRecord): Promise<void> {
    throw new Error('not implemented!');
  }

  static getTimeToCheck(): number {
    throw new Error('not implemented!');
  }
}

export abstract class BackgroundJob extends BaseBackgroundJob {
  readonly id = uuid4();
  readonly created = Date.now();
  abstract readonly type: BackgroundJobType;

  abstract getExecuteDate(): number;

  getPayload(): string[] | undefined {
    return undefined;
  }
}
