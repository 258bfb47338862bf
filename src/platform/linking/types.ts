export interface Linking {
  /** Hands an address to whatever the system opens it with. Rejects when nothing does. */
  open(url: string): Promise<void>;
  /** The address that started the application, if one did. */
  getLaunchUrl(): Promise<string | null>;
  /** Addresses that arrive later. Returns the removal of the listener. */
  onUrl(listener: (url: string) => void): () => void;
}
