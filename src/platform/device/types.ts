export interface Device {
  bundleId: string;
  appVersion: string;
  osVersion: string;
  deviceModel: string;
  /** Stays the same as long as the application is installed. */
  readonly deviceId: Promise<string>;
  /** The name that its owner gave the phone. */
  readonly deviceName: Promise<string>;
  /** Some tablets and boxes have none at all. */
  readonly hasCamera: Promise<boolean>;
}
