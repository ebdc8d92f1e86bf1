import { _isComputingDerivation, createAtom, type IAtom } from 'mobx';

/**
 * A base class for records that come by the ten thousand: all fields share one change signal, which exists only once
 * somebody observes the record. The fields are accessors of the class, so a spread copies none: take `toJSON()`.
 */
export function withOneSignal<Fields extends object>(sample: Fields) {
  class Signalled {
    signal?: IAtom;

    constructor(readonly fields: Fields) {}

    read() {
      if (_isComputingDerivation()) {
        this.signal ??= createAtom('record');
        this.signal.reportObserved();
      }
      return this.fields;
    }

    toJSON() {
      return { ...this.read() };
    }
  }

  for (const key of Object.keys(sample) as (keyof Fields)[])
    Object.defineProperty(Signalled.prototype, key, {
      configurable: true,
      get(this: Signalled) {
        return this.read()[key];
      },
      set(this: Signalled, value) {
        if (this.fields[key] === value) return;
        this.fields[key] = value;
        this.signal?.reportChanged();
      },
    });

  return Signalled as unknown as new (
    fields: Fields,
  ) => Fields & { toJSON(): Fields };
}
