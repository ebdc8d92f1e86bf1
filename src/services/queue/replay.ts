import { ACCESS_TOKEN_HEADER_NAME, PICK_POINT_EXTERNAL_ID_HEADER_NAME } from '@/api/headers';
import type { RequestConfig } from '@/api/http';
import { uuid4 } from '@/helpers/uuid';
import type { QueryRequestItem } from '@/storage/records';
import type { PickPoint } from '@/stores/pickPoints/PickPoint';
import type { RootStore } from '@/stores/RootStore';
import { appVersion, QueryRequestItemType } from './item';

/** `method` comes out of a file, so it may name nothing else of the goods store. */
const GOODS_OPERATIONS = ['tryPayAndDelivery', 'tryOn', 'removeTryOn'] as const;

interface Replay {
  name: string;
  send(pointToken: string | undefined): Promise<unknown>;
}

/** Names the item's point: left alone, the request would go to the shard and under the external id of the current one. */
function requestOptions(
  { pickPointId, id, created, type, baseUrl }: QueryRequestItem,
  point: PickPoint | undefined,
  pointToken: string | undefined,
): RequestConfig {
  if (!point) throw new Error(`Point ${pickPointId} is not among the points of the user`);
  return {
    baseURL: baseUrl || point.url,
    headers: {
      [ACCESS_TOKEN_HEADER_NAME]: pointToken,
      [PICK_POINT_EXTERNAL_ID_HEADER_NAME]: point.externalId,
      'X-App-Version': appVersion(),
      'X-App-Type': 'prod',
    },
    callerRenewsToken: Boolean(pointToken),
    attemptHeaders: () => ({ 'X-Action-Hash': [pickPointId, id, created, type, uuid4()].join('_') }),
  };
}

/** The operation that sends the item, if it has one. */
export function findReplay(
  { acceptGoodsService, acceptBoxService, goodsStore, pickPointStore }: RootStore,
  item: QueryRequestItem,
): Replay | undefined {
  const args: unknown[] = Array.isArray(item.args) ? item.args : [item.args];
  const replayBy = <Name extends string>(owner: Record<NoInfer<Name>, (...args: never[]) => Promise<unknown>>, name: Name): Replay => ({
    name,
    send: (pointToken) =>
      Reflect.apply(owner[name], owner, [...args, requestOptions(item, pickPointStore.getEntity(item.pickPointId), pointToken)]),
  });

  if (item.type === QueryRequestItemType.acceptGoods) return replayBy(acceptGoodsService, 'acceptGoodsOnline');
  if (item.type === QueryRequestItemType.acceptTransportbox) return replayBy(acceptBoxService, 'acceptTransferBoxOffline');
  const method = GOODS_OPERATIONS.find((name) => name === item.method);
  return method && !('buyerCode' in Object(args[0])) ? replayBy(goodsStore, method) : undefined;
}
