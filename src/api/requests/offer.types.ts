export interface OfferVersion {
  userOffer: string;
  tariffs: string;
  /** The address of the service rules. */
  application: string;
  currentSignedVersion: number;
  lastVersion: number;
}

/** The three documents of one version of the offer. A version may lack any of them. */
export type OfferDocs<Doc> = Partial<Record<'userOffer' | 'tariffs' | 'application', Doc | null>>;

export interface SignedOfferRecord extends OfferDocs<{ created?: string }> {
  userOfferId: number;
  tariffsId: number;
  applicationId: number;
}

export type OfferTexts = OfferDocs<{ text: string }>;

export type OfferDocIds = { user_offer_id: number; tariffs_id: number; application_id: number };
