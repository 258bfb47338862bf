export interface Device {
  bundleId: string;
  appVersion: string;
  osVersion: string;
  model: string;
  /** Stays the same as long as the application is installed. */
  getUniqueId(): Promise<string>;
  /** The name that its owner gave the phone. */
  getName(): Promise<string>;
}
