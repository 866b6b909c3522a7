import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import type { NetworkService } from './services';

export const network: NetworkService = {
  isConnected: async () => (await getNetworkStateAsync()).isConnected === true,
  onChange(listener) {
    const subscription = addNetworkStateListener((state) => listener(state.isConnected === true));
    return () => subscription.remove();
  },
};
