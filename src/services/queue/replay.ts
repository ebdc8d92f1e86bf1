import { ACCESS_TOKEN_HEADER_NAME } from '@/api/headers';
import type { RequestConfig } from '@/api/http';
import { uuid4 } from '@/helpers/uuid';
import type { QueryRequestItem } from '@/storage/records';
import type { RootStore } from '@/stores/RootStore';
import { appVersion, QueryRequestItemType } from './item';

/** `method` comes out of a file, so it may name nothing else of the goods store. */
const GOODS_OPERATIONS = ['tryPayAndDelivery', 'tryOn', 'removeTryOn'] as const;

interface Replay {
  name: string;
  send(pointToken: string | undefined): Promise<unknown>;
}

function requestOptions({ pickPointId, id, created, type, baseUrl }: QueryRequestItem, pointToken: string | undefined): RequestConfig {
  return {
    baseURL: baseUrl,
    headers: { [ACCESS_TOKEN_HEADER_NAME]: pointToken, 'X-App-Version': appVersion(), 'X-App-Type': 'prod' },
    attemptHeaders: () => ({ 'X-Action-Hash': [pickPointId, id, created, type, uuid4()].join('_') }),
  };
}

/** The operation that sends the item, if it has one. */
export function findReplay({ acceptGoodsService, acceptBoxService, goodsStore }: RootStore, item: QueryRequestItem): Replay | undefined {
  const args: unknown[] = Array.isArray(item.args) ? item.args : [item.args];
  const replayBy = <Name extends string>(owner: Record<NoInfer<Name>, (...args: never[]) => Promise<unknown>>, name: Name): Replay => ({
    name,
    send: (pointToken) => Reflect.apply(owner[name], owner, [...args, requestOptions(item, pointToken)]),
  });

  if (item.type === QueryRequestItemType.acceptGoods) return replayBy(acceptGoodsService, 'acceptGoodsOnline');
  if (item.type === QueryRequestItemType.acceptTransportbox) return replayBy(acceptBoxService, 'acceptTransferBoxOffline');
  const method = GOODS_OPERATIONS.find((name) => name === item.method);
  return method && !('buyerCode' in Object(args[0])) ? replayBy(goodsStore, method) : undefined;
}
