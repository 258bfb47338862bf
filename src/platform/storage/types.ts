/** Persistent texts by key. No call ever rejects: a failure is logged, and what can't be read counts as absent. */
export interface KeyValueStorage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  multiGet(keys: string[]): Promise<[key: string, value: string | null][]>;
  multiSet(pairs: [key: string, value: string][]): Promise<void>;
  multiRemove(keys: string[]): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
}
