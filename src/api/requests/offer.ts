import type { OfferDocIds, OfferTexts, OfferVersion, SignedOfferRecord } from './offer.types';
import { quiet, service } from './service';

const offer = service('offer');

export const offerProvider = {
  getOfferVersion: () => offer.camel.get<Partial<OfferVersion>>('/mobile/v2/offer', {}, quiet),
  signOfferVersion: ({ version }: { version: number }) => offer.post<{ success?: boolean }>('/mobile/v1/sign', { version }),
  getOfferHistory: () => offer.camel.get<{ signOfferDate?: string[] | null }>('/mobile/v1/offer/history'),
  getOfferVersionHistory: (query: { user_id: number; offset: number; limit: number }) =>
    offer.camel.get<{ data?: { userOfferSignedHistory?: SignedOfferRecord[] | null } }>('/mobile/v1/signed-history', query),
  getOfferDocsList: (query: OfferDocIds) => offer.camel.get<{ data?: OfferTexts }>('/mobile/v1/history-text', query),
};
