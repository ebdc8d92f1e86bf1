import { type ListAnswer, service } from './service';
import { snake } from './wire';

export interface NewLot {
  extPickpointId: number;
  /** The JSON text of a list of `{ url, type }`, or empty. */
  media: string;
  startPrice: number;
  rent: number;
}

export type LotRecord = NewLot & { pickpoint?: { country?: string } };

export interface LotFilter {
  userId?: number;
  search?: string;
  isActive?: boolean;
  isFavorite?: boolean;
  isWin?: boolean;
  myPickpoint?: boolean;
  extPickpointId?: number;
  page?: number;
  pageSize?: number;
}

const base = service('base');
const pickpoint = service('pickpoint');

/** The auction of points. */
export const lotRequests = {
  getLotStatuses: () => base.camel.get<ListAnswer<{ externalId: number; status?: number }>>('/api/v2/lot/statuses'),
  getLots: (filter: LotFilter) =>
    pickpoint.camel.get<ListAnswer<LotRecord>>('/api/pickpoint/lot', {
      'filter.user_id': filter.userId,
      'filter.search': filter.search,
      'filter.is_active': filter.isActive,
      'filter.is_favorite': filter.isFavorite,
      'filter.is_win': filter.isWin,
      'filter.my_pickpoint': filter.myPickpoint,
      'filter.ext_pickpoint_id': filter.extPickpointId,
      page: filter.page,
      page_size: filter.pageSize,
    }),
  createLot: (lot: NewLot) =>
    pickpoint.post<{ success?: boolean }>('/api/pickpoint/lot/add', snake(lot, ['extPickpointId', 'media', 'startPrice', 'rent'])),
};
