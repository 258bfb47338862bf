import type { SecureKey } from './keys';
import type { SecureStorage } from './types';

const values = new Map<SecureKey, string>();

export const memoryStorage: SecureStorage = {
  get: async (key) => values.get(key) ?? null,
  set: async (key, value) => void values.set(key, value),
  clear: async () => values.clear(),
};
