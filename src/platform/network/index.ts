import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import type { Network } from './types';

const read = ({ isConnected, type }: NetworkState) => ({
  isConnected: isConnected ?? null,
  connectionType: type,
});

export const network: Network = {
  fetch: async () => read(await getNetworkStateAsync()),
  subscribe(listener) {
    const subscription = addNetworkStateListener((state) => listener(read(state)));
    return () => subscription.remove();
  },
};
