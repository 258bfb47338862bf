import AsyncStorage from '@react-native-async-storage/async-storage';
import type { StateStorage } from 'zustand/middleware';
import type { KeyValueStorage } from './types';

async function attempt<Result, Absent>(operation: Promise<Result>, absent: Absent): Promise<Result | Absent> {
  try {
    return await operation;
  } catch (error) {
    console.warn('storage', error);
    return absent;
  }
}

/** In a browser the library keeps everything in `localStorage`, under the same keys. */
export const storage: KeyValueStorage = {
  get: (key) => attempt(AsyncStorage.getItem(key), null),
  set: (key, value) => attempt(AsyncStorage.setItem(key, value), undefined),
  remove: (key) => attempt(AsyncStorage.removeItem(key), undefined),
  multiGet: async (keys) => [...(await attempt(AsyncStorage.multiGet(keys), []))],
  multiSet: (pairs) => attempt(AsyncStorage.multiSet(pairs), undefined),
  multiRemove: (keys) => attempt(AsyncStorage.multiRemove(keys), undefined),
  getAllKeys: () => attempt(AsyncStorage.getAllKeys(), []),
};

/** The same for stores that persist: `persist(…, { name, storage: createJSONStorage(() => stateStorage) })`. */
export const stateStorage: StateStorage<Promise<void>> = {
  getItem: storage.get,
  setItem: storage.set,
  removeItem: storage.remove,
};
