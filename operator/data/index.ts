import { livelyDay } from './livelyDay';

/** The named states that the stand-in can be reset to. */
export const dataSets = {
  livelyDay,
};

export type DataSet = keyof typeof dataSets;
