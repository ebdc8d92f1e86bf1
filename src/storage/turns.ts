const lastOfKey = new Map<string, Promise<unknown>>();
let lastOfAll: Promise<unknown> = Promise.resolve();

const ignore = () => {};

/** Runs the device operations of one entry in the order of asking, so that a slow write cannot undo a later removal. */
export function inTurn<T>(deviceKey: string, operation: () => Promise<T>): Promise<T> {
  const result = (lastOfKey.get(deviceKey) ?? lastOfAll).then(operation);
  lastOfKey.set(deviceKey, result.catch(ignore));
  return result;
}

/** Runs an operation on the whole store: after everything asked for so far, before everything asked for later. */
export function alone(operation: () => Promise<void>): Promise<void> {
  const result = storageSettled().then(operation).catch(ignore);
  lastOfKey.clear();
  lastOfAll = result;
  return result;
}

/** Resolves when every read, write and removal asked for so far has ended. */
export const storageSettled = () => Promise.all([lastOfAll, ...lastOfKey.values()]).then(ignore);
