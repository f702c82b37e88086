import { offerControls } from '../controls';
import { createWatched } from '../listeners';
import type { Network } from './types';

export const connected = createWatched<boolean | null>(true);

export const network: Network = {
  fetch: async () => ({ isConnected: connected.get() }),
  subscribe: (listener) => connected.subscribe((isConnected) => listener({ isConnected })),
};

offerControls('network', { set: connected.set });
