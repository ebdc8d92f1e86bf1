export const network = {
  isConnected: async () => true,

  watchInternet(listener: (isReachable: boolean) => void): () => void {
    const report = setTimeout(() => listener(true));
    return () => clearTimeout(report);
  },
};
