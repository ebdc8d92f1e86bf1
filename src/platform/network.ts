import { getNetworkStateAsync } from 'expo-network';

export const network = {
  isConnected: async () => (await getNetworkStateAsync()).isConnected !== false,
};
