import { uuid4 } from '@/helpers/uuid';
import { appManifest } from '@/platform/manifest';
import type { FailedAttemptsCounter, QueryRequestItem } from '@/storage/records';

export enum QueryRequestItemType {
  tryPayAndDeliveryOffline = 'DELIVERY_GOODS',
  sendKIZ = 'SEND_KIZ',
  acceptGoods = 'ACCEPT_GOODS',
  tryOn = 'TRY_ON',
  removeTryOn = 'REMOVE_TRY_ON',
  acceptTransportbox = 'ACCEPT_TRANSPORTBOX',
}

export type QueuedAction = { type: QueryRequestItemType } & Pick<QueryRequestItem, 'pickPointId' | 'baseUrl' | 'args'>;

const FAILURES_BEFORE_ALERT = 200;
const UNKNOWN_VERSION = 'v0.0.1';

export const appVersion = () => appManifest.version.replace('v', '');

export function createQueryRequestItem({ type, pickPointId, baseUrl, args }: QueuedAction): QueryRequestItem {
  const failedAttemptsCounter = { amount: 0, isPushed: false, frontendVersion: appVersion(), firstFallVersion: appVersion() };
  return { id: uuid4(), type, pickPointId, created: Date.now(), baseUrl, args, failedAttemptsCounter, skip: false, version: 'new' };
}

/** A part that is not a number never decides. */
export function compareVersions(first: string, second: string): -1 | 0 | 1 {
  const part = (version: string, index: number) => Number(version.replace('v', '').split('.')[index]);
  for (let index = 0; index < 3; index++) {
    if (part(first, index) > part(second, index)) return 1;
    if (part(first, index) < part(second, index)) return -1;
  }
  return 0;
}

/** The counter after one more failure, and why the operator must hear of it, if so. */
export function countFailure(
  previous: FailedAttemptsCounter | undefined,
  errorMessage: string,
): { counter: FailedAttemptsCounter; alertReason?: string } {
  const lastTriedBy = previous?.frontendVersion ?? UNKNOWN_VERSION;
  const isUpdated = compareVersions(appVersion(), lastTriedBy) > 0;
  const counter = {
    amount: (previous?.amount ?? 0) + 1,
    isPushed: previous?.isPushed ?? false,
    firstFallVersion: previous?.firstFallVersion ?? UNKNOWN_VERSION,
    frontendVersion: isUpdated ? appVersion() : lastTriedBy,
    errorMessage,
  };
  if (!counter.isPushed && counter.amount >= FAILURES_BEFORE_ALERT) return { counter, alertReason: ' ДВЕСТИ_ЗАПРОСОВ ' };
  if (counter.isPushed && isUpdated) return { counter, alertReason: ` ЗАВИС_ДО_ОБНОВЛЕНИЯ_НА: ${appVersion()}` };
  return { counter };
}
