import type { VacancyRecord } from '@/api/requests/staff.types';
import { Entity } from '@/stores/Entity';
import { VacancyState } from '@/stores/enums';
import { track } from '@/stores/track';

export class Vacancy extends Entity {
  externalId = 0;
  state?: VacancyState;
  /** Roubles for one shift. */
  salary?: number;
  address?: string;
  created?: string;
  canExtend?: boolean;

  constructor() {
    super();
    track(this, Vacancy);
  }

  static create({ externalId, state, salary, address, created, canExtend }: VacancyRecord): Vacancy {
    return Object.assign(new Vacancy(), { id: externalId, externalId, state, salary: salary ?? undefined, address, created, canExtend });
  }

  get isOpen() {
    return this.state === VacancyState.active;
  }

  /** In UTC, as "03.03.2024 в 14.05". */
  get createdText() {
    const time = new Date(this.created ?? Number.NaN);
    return Number.isNaN(time.getTime()) ? '' : time.toISOString().replace(/^(\d+)-(\d+)-(\d+)T(\d+):(\d+).*/, '$3.$2.$1 в $4.$5');
  }
}
