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

  set(key: Key, value: T) {
    if (this.map.get(key) === value) return;
    this.map.set(key, value);
    this.signal.reportChanged();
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
