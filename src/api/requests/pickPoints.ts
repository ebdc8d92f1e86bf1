import type { AccessType, PickPointLocation, SubsidyHexType, TypePoint } from '@/stores/enums';
import type { MediaEntry } from '@/stores/pickPoints/media';
import type { PickPointRecord } from '@/stores/pickPoints/PickPoint';
import { createRequestMeta, type RequestConfig } from '../http';
import { ApiNode } from '../nodes';
import type { TokenSet } from '../tokens';
import { path } from '../url';
import { service } from './service';
import { getActualUrls, snake, withUpdateFields } from './wire';

export type PickPointListParams = { pageSize?: number };

/** Only what is present is changed. */
export interface PickPointChanges {
  /** Photos and documents. */
  actualUrls?: readonly MediaEntry[];
  videos?: readonly MediaEntry[];
  description?: string;
  latitude?: number;
  longitude?: number;
  timetable?: string;
  dressingRoomsCount?: number | null;
  externalAd?: string;
  shkLimit?: number;
  limitCoef?: number;
  isBranded?: boolean;
  descPickPointType?: string;
  requestedArea?: number;
  warehouseArea?: number;
  locations?: readonly PickPointLocation[];
  courierWay?: string;
  alarmSystem?: string;
  typePoint?: TypePoint;
  subsidyHexType?: SubsidyHexType;
  accessType?: AccessType;
}

const base = service(ApiNode.base);
const pickpoint = service(ApiNode.pickpoint);

export const pickPointRequests = {
  getMyPickPoints: (params: PickPointListParams = {}) =>
    createRequestMeta(params, ({ pageSize = 1000 }, cancelToken) =>
      pickpoint.camel.get<{ data?: PickPointRecord[]; total?: number }>('/api/v2/pickpoint/list', { page_size: pageSize }, { cancelToken }),
    ),
  /** Only asks for the point's tokens; storing them is the caller's business. */
  selectPickPoint: ({ pickPointId }: { pickPointId: number }, config?: RequestConfig) =>
    base.get<TokenSet>(path`/api/v2/pickpoint/${pickPointId}/switch`, {}, config),
  updatePickPoint: (pickPointId: number, changes: PickPointChanges) =>
    pickpoint.postOrFail(
      path`/api/v2/pickpoint/${pickPointId}/update`,
      withUpdateFields({
        actual_urls: getActualUrls(changes.actualUrls, changes.videos),
        ...snake(changes, ['description', 'latitude', 'longitude', 'timetable', 'dressingRoomsCount', 'externalAd']),
        ...snake(changes, ['shkLimit', 'limitCoef', 'isBranded']),
        description_pickpoint_type: changes.descPickPointType,
        requested_area: changes.requestedArea,
        stock_area: changes.warehouseArea,
        ...snake(changes, ['locations', 'courierWay', 'alarmSystem', 'typePoint', 'subsidyHexType', 'accessType']),
      }),
    ),
};
