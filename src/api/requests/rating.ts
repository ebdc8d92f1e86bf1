import { service } from './service';

export type RateOfDay = { date: string; rate: number; regionRate: number };

const rating = service('rating');

export const ratingProvider = {
  /** Of the current point. Both days are "YYYY-MM-DD". */
  getPickpointRateHistory: (from: string, to: string) =>
    rating.camel.get<{ data?: RateOfDay[] }>('/api/rating/history', { 'filter.date_from': from, 'filter.date_to': to }),
};
