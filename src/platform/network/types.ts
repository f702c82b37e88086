export interface NetworkState {
  /** Null while the device does not know. */
  isConnected: boolean | null;
  /** "WIFI", "CELLULAR" and the like, where the device tells. */
  connectionType?: string;
}

export interface Network {
  fetch(): Promise<NetworkState>;
  /** Tells every change; returns the way to stop. */
  subscribe(listener: (state: NetworkState) => void): () => void;
}

export interface NetworkControls {
  set(isConnected: boolean | null): void;
}
