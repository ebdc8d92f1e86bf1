import type { ExpectedBoxRecord } from '@/api/requests/goods.types';
import { TransferBoxStatuses } from '@/stores/enums';

export interface BoxSection {
  id: number;
  status: TransferBoxStatuses;
  data: ExpectedBoxRecord[];
}

const { WasDelivered, BoxAccepted } = TransferBoxStatuses;

const timeOf = (text = '') => Date.parse(text) || 0;

/** The boxes that wait, then the accepted ones, each latest first; and the delivery note of every waiting box. */
export function toBoxSections(boxes: readonly ExpectedBoxRecord[]): { sections: BoxSection[]; ttnIds: number[] } {
  const waiting = boxes.filter(({ status }) => status === WasDelivered);
  const accepted = boxes.filter(({ status }) => status === BoxAccepted);
  return {
    ttnIds: waiting.map(({ ttnid }) => ttnid),
    sections: [
      { id: 1, status: WasDelivered, data: waiting.sort((a, b) => timeOf(b.arrivaled) - timeOf(a.arrivaled)) },
      { id: 0, status: BoxAccepted, data: accepted.sort((a, b) => timeOf(b.activated) - timeOf(a.activated)) },
    ],
  };
}
