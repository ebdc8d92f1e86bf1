import { createAtom } from 'mobx';

/** A shallow map with one change signal. MobX's own keeps a cell per entry, which tens of thousands of goods cannot afford. */
export class EntityMap<Key, T> {
  private readonly map = new Map<Key, T>();
  private readonly signal = createAtom('entities');

  get size() {
    return this.read().size;
  }

  has(key: Key) {
    return this.read().has(key);
  }

  get(key: Key) {
    return this.read().get(key);
  }

  values() {
    return this.read().values();
  }

  /** Signals once for them all. */
  setAll(values: readonly T[], keyOf: (value: T) => Key) {
    let changed = false;
    values.forEach((value) => {
      const key = keyOf(value);
      changed ||= this.map.get(key) !== value;
      this.map.set(key, value);
    });
    if (changed) this.signal.reportChanged();
  }

  delete(key: Key) {
    if (this.map.delete(key)) this.signal.reportChanged();
  }

  clear() {
    if (!this.map.size) return;
    this.map.clear();
    this.signal.reportChanged();
  }

  private read() {
    this.signal.reportObserved();
    return this.map;
  }
}
