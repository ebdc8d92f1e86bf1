import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

export const network = {
  isConnected: async () => (await getNetworkStateAsync()).isConnected !== false,

  /** Reports the present state and every change, until the returned function is called. */
  watchInternet(listener: (isReachable: boolean) => void): () => void {
    let isWanted = true;
    const report = (state: NetworkState) => isWanted && listener(state.isInternetReachable === true);
    const subscription = addNetworkStateListener(report);
    getNetworkStateAsync().then(report, () => {});
    return () => {
      isWanted = false;
      subscription.remove();
    };
  },
};
