import * as SecureStore from 'expo-secure-store';
import { createSequence } from '../sequence';
import { secureKeys } from './keys';
import type { SecureStorage } from './types';

/** A stream goes on playing, and asking for tokens, while the phone is locked. */
const options: SecureStore.SecureStoreOptions = {
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

const inOrder = createSequence();

export const secureStorage: SecureStorage = {
  get: (key) => SecureStore.getItemAsync(key, options),
  set: (key, value) => inOrder(() => SecureStore.setItemAsync(key, value, options)),
  clear: () =>
    inOrder(async () => {
      await Promise.all(secureKeys.map((key) => SecureStore.deleteItemAsync(key, options)));
    }),
};
