/** A random text that nobody guesses. Pages without encryption have no `crypto.randomUUID`. */
export function createId(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

/** A random text that stays the same as long as the browser keeps this site's data. */
export function keepId(key: string): string {
  const kept = localStorage.getItem(key);
  if (kept) return kept;
  const id = createId();
  localStorage.setItem(key, id);
  return id;
}
