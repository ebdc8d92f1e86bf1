import { fullShelves } from './fullShelves';
import { livelyDay } from './livelyDay';
import { ownerOfTwoPoints } from './ownerOfTwoPoints';
import { troubledPoints } from './troubledPoints';

/** The named states that the stand-in can be reset to. */
export const dataSets = {
  livelyDay,
  troubledPoints,
  fullShelves,
  ownerOfTwoPoints,
};

export type DataSet = keyof typeof dataSets;
