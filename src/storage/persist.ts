import { Reaction, runInAction } from 'mobx';
import { deviceStore } from '@/platform/deviceStore';
import { inTurn } from './turns';

export interface PersistOptions<Saved> {
  /** The entry's key: the store's name. */
  name: string;
  /** The persisted fields. Whatever it reads, down to the last nested field, is watched. */
  snapshot: () => object;
  /** Runs as one action, and only when there is a readable entry. */
  restore: (saved: Saved) => void;
  /** How long changes are gathered before one write. */
  delayMs?: number;
}

export interface Persistence {
  /** Never fails. */
  restored: Promise<void>;
  /** Writes what is still waiting, then ends the binding. */
  stop(): void;
  /** Ends the binding, so that no late change writes the entry back, and removes the entry. */
  clear(): Promise<void>;
}

const bindings = new Map<string, Persistence>();

/** Binds fields of a store to an entry of the device. Call it after `track`. A new binding of a name ends the one before. */
export function persist<Saved>({ name, snapshot, restore, delayMs = 300 }: PersistOptions<Saved>): Persistence {
  bindings.get(name)?.stop();

  let timer: ReturnType<typeof setTimeout> | undefined;
  // The reaction only notes the first change of a batch: a snapshot can be megabytes, so it is taken once, when it is written.
  const watcher = new Reaction(`persist ${name}`, () => {
    timer ??= setTimeout(save, delayMs);
  });
  let written = watch();

  function watch() {
    clearTimeout(timer);
    timer = undefined;
    let text: string | undefined;
    watcher.track(() => {
      text = JSON.stringify(snapshot());
    });
    return text;
  }

  function save() {
    const text = watch();
    if (text === undefined || text === written) return;
    written = text;
    inTurn(name, () => deviceStore.set(name, text)).catch(() => {
      written = undefined;
    });
  }

  function unbind() {
    clearTimeout(timer);
    timer = undefined;
    watcher.dispose();
    if (bindings.get(name) === binding) bindings.delete(name);
  }

  async function load() {
    const defaults = written;
    const text = await inTurn(name, () => deviceStore.get(name));
    if (bindings.get(name) !== binding) return;
    // What was set while the device was reading is newer than the entry.
    save();
    if (!text || written !== defaults) return;
    runInAction(() => restore(JSON.parse(text)));
    written = text;
  }

  const binding: Persistence = {
    restored: load().catch(() => {}),
    stop() {
      if (timer !== undefined) save();
      unbind();
    },
    clear() {
      unbind();
      return inTurn(name, () => deviceStore.remove(name)).catch(() => {});
    },
  };
  bindings.set(name, binding);
  return binding;
}
