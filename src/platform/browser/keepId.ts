/** A random text that stays the same as long as the browser keeps this site's data. */
export function keepId(key: string): string {
  const kept = localStorage.getItem(key);
  if (kept) return kept;
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  const id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(key, id);
  return id;
}
