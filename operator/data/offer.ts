/*
 * Keeps the offer versions of a state and, for each user, the versions signed. Publishing adds a
 * version to the offers alone, so it stays unsigned until something adds it to a user's
 * signatures.
 */
import { kept } from '../kept';
import type { State, User } from '../state';

export const OFFER_DOCS = { user_offer: 'Оферта', tariffs: 'Тарифы', application: 'Правила оказания услуг' };
export type OfferDoc = keyof typeof OFFER_DOCS;

export type OfferVersion = { version: number; created: string; docs: OfferDoc[] };
export type Signature = { offer: OfferVersion; date: string };

const allDocs = Object.keys(OFFER_DOCS) as OfferDoc[];

/** The published versions, the latest first. */
export const offersOf = kept((): [OfferVersion, ...OfferVersion[]] => [
  { version: 26, created: '2026-02-01T09:00:00Z', docs: allDocs },
  { version: 25, created: '2025-09-15T09:00:00Z', docs: allDocs },
  { version: 24, created: '2025-03-03T09:00:00Z', docs: ['user_offer', 'tariffs'] },
]);

/**
 * Keyed by the user object itself, not by an id.
 */
const signatures = kept(() => new Map<User, Signature[]>());

/** The latest first. Everybody has signed the versions that the stand-in starts with. */
export function signaturesOf(state: State, user: User): Signature[] {
  // The bound matters when a user is first asked about after a publication: version 27 is then in
  // the list but must not count as signed.
  const first = offersOf(state).filter(({ version }) => version <= 26);
  const own = signatures(state).get(user) ?? first.map((offer) => ({ offer, date: offer.created }));
  // Stored at once, so later calls return this same array and additions to it last.
  signatures(state).set(user, own);
  return own;
}

/** Publishes a version that nobody has signed. */
export function publishOffer(state: State) {
  const offers = offersOf(state);
  // Relies on the latest version standing first: after 26 comes 27.
  offers.unshift({ version: offers[0].version + 1, created: new Date().toISOString(), docs: allDocs });
  return offers[0];
}
