/*
 * Gathers the functions that fill a state into one table, keyed by name.
 */
import { demo } from './demo';
import { fullShelves } from './fullShelves';
import { livelyDay } from './livelyDay';
import { mockSession } from './mockSession';
import { ownerOfFivePoints } from './ownerOfFivePoints';
import { ownerOfTwoPoints } from './ownerOfTwoPoints';
import { troubledPoints } from './troubledPoints';
import { twoGoods } from './twoGoods';

/** The named states that the stand-in can be reset to. */
export const dataSets = {
  livelyDay,
  demo,
  troubledPoints,
  ownerOfFivePoints,
  fullShelves,
  twoGoods,
  ownerOfTwoPoints,
  mockSession,
};

/**
 * Derived from the table, so a new entry in `dataSets` becomes a valid name by itself.
 */
export type DataSet = keyof typeof dataSets;
