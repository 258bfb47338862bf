function canKeep(): boolean {
  try {
    return Boolean(window.localStorage);
  } catch {
    return false;
  }
}

/** Browsers may keep nothing for a page that stands within another site's. */
export const isStorageKept = canKeep();

function createStorage(): Storage {
  const values = new Map<string, string>();
  return {
    get length() {
      return values.size;
    },
    key: (index) => [...values.keys()][index] ?? null,
    getItem: (key) => values.get(key) ?? null,
    setItem: (key, value) => void values.set(key, value),
    removeItem: (key) => void values.delete(key),
    clear: () => values.clear(),
  };
}

// All that is stored then lasts until the page goes. The phone frame shares its own with the application.
if (!isStorageKept) {
  for (const name of ['localStorage', 'sessionStorage'] as const) {
    Object.defineProperty(window, name, { value: window.frameElement ? window.parent[name] : createStorage() });
  }
}
