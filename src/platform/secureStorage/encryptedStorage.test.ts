import { webcrypto } from 'node:crypto';
import { TextDecoder, TextEncoder } from 'node:util';
import { encryptedStorage } from './encryptedStorage';

Object.defineProperty(window, 'crypto', { value: webcrypto });
Object.assign(window, { TextDecoder, TextEncoder });

jest.mock('./encryptionKey', () => {
  let key: Promise<unknown> | undefined;
  return {
    getEncryptionKey: () =>
      (key ??= crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])),
  };
});

beforeEach(() => localStorage.clear());

const stored = () => JSON.stringify({ ...localStorage });

it('gives back what it was given and keeps nothing readable', async () => {
  await encryptedStorage.set('access_token', 'täken-1 ไทย');
  await encryptedStorage.set('refresh_token', 'token-2');
  expect(stored()).not.toMatch(/token-|täken/);
  expect(await Promise.all([encryptedStorage.get('access_token'), encryptedStorage.get('refresh_token')])).toEqual([
    'täken-1 ไทย',
    'token-2',
  ]);
});

it('reads the value that another page has written since', async () => {
  await encryptedStorage.set('access_token', 'old');
  const old = { ...localStorage };
  await encryptedStorage.set('access_token', 'new');
  expect(await encryptedStorage.get('access_token')).toBe('new');
  Object.assign(localStorage, old);
  expect(await encryptedStorage.get('access_token')).toBe('old');
});

it('lets a sign-out win over a token that is still being written', async () => {
  localStorage.setItem('user-store', 'kept');
  const writing = encryptedStorage.set('access_token', 'late');
  await encryptedStorage.clear();
  await writing;
  expect(await encryptedStorage.get('access_token')).toBeNull();
  expect({ ...localStorage }).toEqual({ 'user-store': 'kept' });
});

it('counts a value that it cannot open as absent', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  localStorage.setItem('secure:refresh_token', btoa('x'.repeat(40)));
  expect(await encryptedStorage.get('refresh_token')).toBeNull();
});
