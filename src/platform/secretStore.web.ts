/** A browser has no protected storage. The tab's own survives a reload and ends with the tab. */
export const secretStore = {
  get: async (key: string) => sessionStorage.getItem(key),
  set: async (key: string, text: string) => sessionStorage.setItem(key, text),
  remove: async (key: string) => sessionStorage.removeItem(key),
};
