/** A push message. Its data are texts, whatever they mean. */
export interface PushMessage {
  data?: Record<string, string>;
}

export interface Messaging {
  requestPermission(): Promise<'authorized' | 'denied'>;
  /** The address of this installation for push messages. Rejects when the service gives none. */
  getToken(): Promise<string>;
  /** Each call returns the removal of its listener. */
  onTokenRefresh(listener: (token: string) => void): () => void;
  onMessage(listener: (message: PushMessage) => void): () => void;
  /**
   * For messages that arrive while the application is not on the screen. Give it once, while the script loads: a phone
   * may start the script for a message alone and draw nothing.
   */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
}
