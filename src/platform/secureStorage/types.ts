import type { SecureKey } from './keys';

/** Encrypted texts. Failures reject. Writes take effect in the order of their calls. */
export interface SecureStorage {
  get(key: SecureKey): Promise<string | null>;
  set(key: SecureKey, value: string): Promise<void>;
  clear(): Promise<void>;
}
