import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import type { Network } from './types';

const read = ({ isConnected }: NetworkState) => ({ isConnected: isConnected ?? null });

export const network: Network = {
  fetch: async () => read(await getNetworkStateAsync()),
  subscribe(listener) {
    const subscription = addNetworkStateListener((state) => listener(read(state)));
    return () => subscription.remove();
  },
};
