const STORE = 'keys';
const NAME = 'secure-storage';

function openDatabase(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open(NAME, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** One transaction reads and, the first time, writes: of two pages that start together both get the same key. */
async function readOrKeep(newKey: CryptoKey): Promise<CryptoKey> {
  const database = await openDatabase();
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(STORE, 'readwrite');
    const store = transaction.objectStore(STORE);
    const kept: IDBRequest<CryptoKey | undefined> = store.get(NAME);
    kept.onsuccess = () => {
      if (!kept.result) store.put(newKey, NAME);
    };
    transaction.oncomplete = () => {
      database.close();
      resolve(kept.result ?? newKey);
    };
    transaction.onabort = () => reject(transaction.error);
  });
}

let key: Promise<CryptoKey> | undefined;

/** This installation's AES key. Scripts can use it, but nobody can read it out of the browser. */
export function getEncryptionKey(): Promise<CryptoKey> {
  key ??= crypto.subtle
    .generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
    .then(readOrKeep)
    .catch((error: unknown) => {
      key = undefined;
      throw error;
    });
  return key;
}
