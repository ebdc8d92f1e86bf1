import type { CameraRecord } from '@/api/requests/pickPoints.types';
import { getDate } from '@/helpers/dates';
import { Entity } from '@/stores/Entity';
import { track } from '@/stores/track';

export type TokenCheck = { haveToken?: boolean; isValid?: boolean };

/** How the cameras of one point or order are reached. */
export class VS extends Entity {
  url?: string;
  login?: string;
  password?: string;
  description?: string;
  created?: string;
  updated?: string;
  pickpointId?: number;
  status?: unknown;
  /** Absent for an order, as is `isValidToken`. */
  haveToken?: boolean;
  isValidToken?: boolean;

  constructor() {
    super();
    track(this, VS);
  }

  static create({ id, url, login, password, description, created, updated, pickpointId, status }: CameraRecord, check?: TokenCheck): VS {
    const token = { haveToken: check?.haveToken, isValidToken: check?.isValid };
    return Object.assign(new VS(), { id, url, login, password, description, created, updated, pickpointId, status }, token);
  }

  get createdFormatted() {
    return this.created ? getDate(this.created) : '';
  }
}
