import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import type { NetworkService } from './services';

export const network: NetworkService = {
  isConnected: async () => (await getNetworkStateAsync()).isConnected === true,
  onChange(listener) {
    let known = '';
    const subscription = addNetworkStateListener(({ isConnected, type }) => {
      const state = `${isConnected} ${type}`;
      // Android speaks up whenever the signal gets weaker or stronger, and who hears of a new network begins a new line.
      if (state !== known) {
        known = state;
        listener(isConnected === true);
      }
    });
    return () => subscription.remove();
  },
};
