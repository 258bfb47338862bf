import { isStorageKept } from '../browser/ownStorage';
import { encryptedStorage } from './encryptedStorage';
import { memoryStorage } from './memoryStorage';
import type { SecureStorage } from './types';

/** Browsers encrypt on secure pages only, which `localhost` is; elsewhere a sign-in lasts until the page is left. */
export const secureStorage: SecureStorage =
  isStorageKept && window.crypto?.subtle && window.indexedDB ? encryptedStorage : memoryStorage;
