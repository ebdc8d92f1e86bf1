export const network = {
  isConnected: async () => true,
};
