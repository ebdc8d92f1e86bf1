export const secretEntries = new Map<string, string>();

export const secretStore = {
  get: async (key: string) => secretEntries.get(key) ?? null,
  set: async (key: string, text: string) => void secretEntries.set(key, text),
  remove: async (key: string) => void secretEntries.delete(key),
};
