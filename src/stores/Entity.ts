import { track } from './track';

/**
 * Base of models that an entity store keeps by `id`. It copies no record: a model's own fields do not exist yet
 * while this constructor runs, so the last constructor (or `create`) copies it, after `track`.
 */
export class Entity<Id extends number | string = number> {
  id = undefined as unknown as Id;

  constructor() {
    track(this, Entity);
  }
}
