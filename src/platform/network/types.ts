export interface NetworkState {
  /** Null while the device does not know. */
  isConnected: boolean | null;
}

export interface Network {
  fetch(): Promise<NetworkState>;
  subscribe(listener: (state: NetworkState) => void): () => void;
}
