import { createSequence } from '../sequence';
import { getEncryptionKey } from './encryptionKey';
import type { SecureKey } from './keys';
import { secureKeys } from './keys';
import type { SecureStorage } from './types';

const ALGORITHM = 'AES-GCM';
const IV_LENGTH = 12;

const nameOf = (key: SecureKey) => `secure:${key}`;

async function seal(text: string): Promise<string> {
  const iv = crypto.getRandomValues(new Uint8Array(IV_LENGTH));
  const data = new TextEncoder().encode(text);
  const encrypted = await crypto.subtle.encrypt({ name: ALGORITHM, iv }, await getEncryptionKey(), data);
  return btoa(String.fromCharCode(...iv, ...new Uint8Array(encrypted)));
}

/** Gives nothing for a text that this installation's key does not open. */
async function unseal(sealed: string): Promise<string | null> {
  const key = await getEncryptionKey();
  try {
    const bytes = Uint8Array.from(atob(sealed), (character) => character.charCodeAt(0));
    const iv = bytes.subarray(0, IV_LENGTH);
    return new TextDecoder().decode(
      await crypto.subtle.decrypt({ name: ALGORITHM, iv }, key, bytes.subarray(IV_LENGTH)),
    );
  } catch (error) {
    console.warn('secure storage', error);
    return null;
  }
}

/** Every request reads the token: a value is decrypted once, until this page or another one writes a new one. */
const lastRead = new Map<SecureKey, { sealed: string; text: Promise<string | null> }>();

const inOrder = createSequence();

export const encryptedStorage: SecureStorage = {
  async get(key) {
    const sealed = localStorage.getItem(nameOf(key));
    if (sealed === null) return null;
    let read = lastRead.get(key);
    if (read?.sealed !== sealed) {
      read = { sealed, text: unseal(sealed) };
      lastRead.set(key, read);
      read.text.catch(() => lastRead.delete(key));
    }
    return read.text;
  },
  set: (key, value) => inOrder(async () => localStorage.setItem(nameOf(key), await seal(value))),
  clear: () =>
    inOrder(async () => {
      lastRead.clear();
      secureKeys.forEach((key) => localStorage.removeItem(nameOf(key)));
    }),
};
