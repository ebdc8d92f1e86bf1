export const deviceEntries = new Map<string, string>();

export const deviceStore = {
  get: async (key: string) => deviceEntries.get(key) ?? null,
  set: async (key: string, text: string) => void deviceEntries.set(key, text),
  remove: async (key: string) => void deviceEntries.delete(key),
  clear: async () => deviceEntries.clear(),
};
