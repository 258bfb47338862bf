let count = 0;

/** Every prefix draws from the same counter, so no two identifiers of a run are alike. */
export function generateID(prefix = 'kivo-live-id-'): string {
  count += 1;
  return `${prefix}${count}`;
}
