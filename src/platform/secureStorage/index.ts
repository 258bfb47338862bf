import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { createSequence } from '../sequence';
import { IsIos } from '../system';
import { secureKeys } from './keys';
import type { SecureStorage } from './types';

/** A stream goes on playing, and asking for tokens, while the phone is locked. */
const options: SecureStore.SecureStoreOptions = {
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

const inOrder = createSequence();

const clear = () =>
  inOrder(async () => {
    await Promise.all(secureKeys.map((key) => SecureStore.deleteItemAsync(key, options)));
  });

/**
 * An iPhone keeps these texts when it deletes the application. Until an installation has stored a member, they are those
 * of whoever had it before. If the phone can't read what is stored, nothing is removed. Each start asks for a token
 * before anybody can sign in, so that only old ones go.
 */
async function forgetEarlierInstallation() {
  try {
    if (IsIos && (await AsyncStorage.getItem('user-store')) === null) await clear();
  } catch (error) {
    console.warn('first start', String(error));
  }
}

let forgotten: Promise<void> | undefined;

export const secureStorage: SecureStorage = {
  async get(key) {
    await (forgotten ??= forgetEarlierInstallation());
    return SecureStore.getItemAsync(key, options);
  },
  set: (key, value) => inOrder(() => SecureStore.setItemAsync(key, value, options)),
  clear,
};
