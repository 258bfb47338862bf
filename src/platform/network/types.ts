export interface NetworkState {
  /** `null` while it is not known. */
  isConnected: boolean | null;
  type: 'wifi' | 'cellular' | 'none' | 'other';
}

export interface NetworkService {
  get(): Promise<NetworkState>;
  /** Called with the state at hand, and then with each new one. Returns the removal of the listener. */
  addListener(listener: (state: NetworkState) => void): () => void;
}
