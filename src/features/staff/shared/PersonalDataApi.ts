import { requests } from '@/api/requests';

export type { PersonalDataRecord } from '@/api/requests/staff.types';

/** A person's full name and unmasked phone are fetched one person at a time, and only when somebody asks for them. */
export const PersonalDataApi = {
  /** Fails without an answer. */
  getUserData: (userId: number) => requests.getUserPersonalData(userId),
};
